import { ModalCard, Touchable } from 'kairu-app-components/shared';
import { useIsInFront } from '@/components/page/useIsInFront';
import { type AlertStatus, StatusIcon } from '@/components/status-icon/StatusIcon';
import { Text } from '@/components/text/Text';
import { makeStyles, useColors } from '@/core/theme';

type Props = {
  title: string;
  status: AlertStatus;
  /** Shows the icon in shade 300 of the status colour instead of shade 200. */
  light?: boolean;
  /** A word or a symbol at the end of the line. */
  buttonTitle: string;
  isVisible: boolean;
  /** Called when the patient taps anywhere or goes back. The parent has to hide the message. */
  onPress: () => void;
};

/** A message of one line at the bottom of the screen. */
export function SmallModal({ title, status, light = false, buttonTitle, isVisible, onPress }: Props) {
  const styles = useStyles();
  const colors = useColors();
  // Hidden while another screen is in front, because it would cover the buttons of a call that rings there.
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
