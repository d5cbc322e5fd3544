import { Touchable } from 'kairu-app-components/shared';
import { Text } from '@/components/text/Text';
import { makeStyles } from '@/core/theme';

type Props = { title?: string; subtitle?: string; onPress: () => void };

/** A clinic, with the patient's name as this clinic has it on file. */
export function ButtonClinics({ title, subtitle, onPress }: Props) {
  const styles = useStyles();
  return (
    <Touchable onPress={onPress} style={styles.card} pressedStyle={styles.pressed}>
      <Text face="bold" style={styles.title}>
        {title}
      </Text>
      <Text size="small" style={styles.subtitle}>
        {subtitle}
      </Text>
    </Touchable>
  );
}

const useStyles = makeStyles((colors) => ({
  card: {
    justifyContent: 'center',
    minHeight: 68,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.primary[300],
    backgroundColor: colors.common.white,
  },
  pressed: { backgroundColor: colors.primary[100] },
  title: { textAlign: 'center', color: colors.primary[300] },
  subtitle: { textAlign: 'center', color: colors.secondary[400] },
}));
