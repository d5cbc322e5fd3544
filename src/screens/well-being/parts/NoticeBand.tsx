import { Touchable, useShowing } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { Animated } from 'react-native';
import { Icon, type IconName } from '@/assets/kit/Icon';
import { Text } from '@/components/text/Text';
import { makeStyles, useColors } from '@/core/theme';

type Props = {
  isShown: boolean;
  role: 'alert' | 'status';
  icon: IconName;
  text: string;
  /** The shade of the neutral colour in the background. */
  shade: 400 | 700;
  /** How long (ms) the band shows. If undefined, it stays until the patient closes it. */
  showingMs?: number;
  onClose: () => void;
};

/** Short notice about the result of a tap, or why the tap did nothing. It lies over the screen, below the top bar. */
export function NoticeBand({ isShown, role, icon, text, shade, showingMs, onClose }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { neutral } = useColors();
  const { isPresent, progress, dismiss } = useShowing({ isShown, slideMs: 200, showingMs, onEnd: onClose });
  if (!isPresent) return null;
  return (
    <Animated.View style={[styles.band, { backgroundColor: neutral[shade], opacity: progress }]}>
      <Icon name={icon} color="#fff" />
      <Text role={role} style={styles.text}>
        {text}
      </Text>
      <Touchable aria-label={t('controls:close')} onPress={dismiss} reach={10}>
        <Icon name="close" color="#fff" />
      </Touchable>
    </Animated.View>
  );
}

const useStyles = makeStyles((colors) => ({
  band: {
    position: 'absolute',
    top: 74,
    left: 16,
    right: 16,
    zIndex: 9,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    maxWidth: 448,
    marginHorizontal: 'auto',
    padding: 16,
    borderRadius: 8,
    boxShadow: '0 4px 16px #00000033',
  },
  text: { flex: 1, color: colors.common.white },
}));
