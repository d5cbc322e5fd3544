import { StyleSheet, View } from 'react-native';
import { Portrait } from '@/components/portrait/Portrait';
import { portraitFor } from '@/components/professional-types/specialistAssets';
import { Text } from '@/components/text/Text';
import { capitalizeWords } from '@/core/format/capitalizeWords';
import { useColors } from '@/core/theme';

type Props = {
  photo?: string;
  /** The platform's codes for the professional's type and sex. */
  type?: string;
  sex?: string;
  name?: string;
  /** Continues the sentence that starts with the name. */
  text: string;
};

/** The professional's portrait and name, and what they are doing. */
export function Caller({ photo, type, sex, name = '', text }: Props) {
  const colors = useColors();
  return (
    <View style={styles.caller}>
      <Portrait photo={photo} drawing={portraitFor(type, sex)} />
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
