import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Link } from '@/components/link/Link';
import { Text } from '@/components/text/Text';
import { makeStyles, useColors } from '@/core/theme';

type Props = {
  message: string;
  action: { label: string; onPress: () => void };
  /** Called by the close button. Without it there is no close button, because the patient has to act. */
  onClose?: () => void;
};

/** Warns of a problem that would disturb a call, and offers an action. */
export function Banner({ message, action, onClose }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  return (
    <View style={styles.banner}>
      <Icon name="alert" color={colors.warning[500]} />
      <View style={styles.content}>
        <Text role="alert" size="small">
          {message}
        </Text>
        <Link label={action.label} onPress={action.onPress} customStyle style={styles.action} />
      </View>
      {onClose && (
        <Touchable aria-label={t('controls:close')} onPress={onClose} reach={10}>
          <Icon name="close" />
        </Touchable>
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  banner: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.neutral[100],
    borderRadius: 8,
    backgroundColor: colors.common.white,
  },
  content: { flex: 1, gap: 12 },
  action: { alignSelf: 'flex-end' },
}));
