import { Touchable, useShowing } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { Animated } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Text } from '@/components/text/Text';
import { makeStyles } from '@/core/theme';

type Props = { isShown: boolean; onClose: () => void };

/** Why a video does not open yet, above the list. */
export function LockedNotice({ isShown, onClose }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { isPresent, way, sendAway } = useShowing({
    isShown,
    slideMs: 200,
    showingMs: 10_000,
    onEnd: onClose,
  });
  if (!isPresent) return null;
  return (
    <Animated.View role="alert" style={[styles.band, { opacity: way }]}>
      <Icon name="alert" color="#fff" />
      <Text style={styles.text}>{t('components:partnerVideos.youNeed')}</Text>
      <Touchable aria-label={t('controls:close')} onPress={sendAway} reach={10}>
        <Icon name="close" color="#fff" />
      </Touchable>
    </Animated.View>
  );
}

const useStyles = makeStyles((colors) => ({
  band: {
    position: 'absolute',
    top: 73,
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
    backgroundColor: colors.neutral[700],
    boxShadow: '0 4px 16px #00000033',
  },
  text: { flex: 1, color: colors.common.white },
}));
