import { StyleSheet, View } from 'react-native';
import { Portrait } from '@/components/portrait/Portrait';
import { Text } from '@/components/text/Text';
import { ThemeAssets } from '@/core/brand';
import { capitalizeWords } from '@/core/format/capitalizeWords';
import { useColors } from '@/core/theme';

type Props = {
  photo?: string;
  /** The platform's code. */
  sex?: string;
  name?: string;
  /** Goes on from the name. */
  text: string;
};

/** Who is there for the patient, and what he does. */
export function Caller({ photo, sex, name = '', text }: Props) {
  const colors = useColors();
  const { doctorImgWaitingRoom: man, doctorFemaleImgWaitingRoom: woman } = ThemeAssets;
  return (
    <View style={styles.caller}>
      <Portrait photo={photo} drawing={sex === 'M' ? man : woman} />
      <Text size="subtitle" style={styles.text}>
        <Text face="bold" size="subtitle" style={{ color: colors.primary[300] }}>
          {capitalizeWords(name)}
        </Text>{' '}
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  caller: { alignItems: 'center', gap: 24, paddingTop: 16 },
  text: { textAlign: 'center' },
});
