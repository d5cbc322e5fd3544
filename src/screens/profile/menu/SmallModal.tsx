import { ModalCard, Touchable } from 'kairu-app-components/shared';
import { useIsInFront } from '@/components/page/useIsInFront';
import { type AlertStatus, StatusIcon } from '@/components/status-icon/StatusIcon';
import { Text } from '@/components/text/Text';
import { makeStyles, useColors } from '@/core/theme';

type Props = {
  title: string;
  status: AlertStatus;
  /** A stronger tint of the status. */
  light?: boolean;
  /** A word or a sign at the end of the line. */
  buttonTitle: string;
  isVisible: boolean;
  /** A tap on the line, or the way back: the caller hides it. */
  onPress: () => void;
};

/** One line at the foot of the screen that says how something went. */
export function SmallModal({ title, status, light = false, buttonTitle, isVisible, onPress }: Props) {
  const styles = useStyles();
  const colors = useColors();
  // A call may ring on another screen, and the line would hide its buttons.
  const isInFront = useIsInFront();
  return (
    <ModalCard
      isVisible={isVisible && isInFront}
      label={title}
      onRequestClose={onPress}
      onPressBeside={onPress}
      place="bottom"
      style={styles.card}
    >
      <Touchable onPress={onPress} style={styles.line}>
        <StatusIcon status={status} color={colors[status][light ? 300 : 200]} />
        <Text style={styles.title}>{title}</Text>
        <Text face="bold">{buttonTitle}</Text>
      </Touchable>
    </ModalCard>
  );
}

const useStyles = makeStyles((colors) => ({
  card: {
    width: 'auto',
    margin: 16,
    marginBottom: 32,
    borderRadius: 8,
    backgroundColor: colors.common.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  title: { flex: 1 },
}));
