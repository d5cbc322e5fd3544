import { View } from 'react-native';
import { Card } from '@/components/page/Card';
import { Photo } from '@/components/photo/Photo';
import { Text } from '@/components/text/Text';
import { capitalizeWords } from '@/core/format/capitalizeWords';
import { makeStyles } from '@/core/theme';

type Props = { name?: string; professionalType?: string; profileImg: { uri?: string } };

/** The professional of the appointment. */
export function ProfessionalInfo({ name = '', professionalType = '', profileImg }: Props) {
  const styles = useStyles();
  return (
    <Card>
      <View style={styles.row}>
        <View style={styles.ring}>
          <Photo source={profileImg.uri} side={40} />
        </View>
        <View style={styles.texts}>
          <Text face="bold" numberOfLines={1} style={styles.name}>
            {capitalizeWords(name.trim())}
          </Text>
          <Text quiet size="small">
            {professionalType.toUpperCase()}
          </Text>
        </View>
      </View>
    </Card>
  );
}

const useStyles = makeStyles((colors) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  ring: { borderWidth: 2, borderRadius: 22, borderColor: colors.primary[300] },
  texts: { flex: 1 },
  name: { color: colors.primary[300] },
}));
