import { Touchable } from 'kairu-app-components/shared';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Modal, Platform, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Circle, Path } from 'react-native-svg';
import { Text } from '@/components/text/Text';
import { makeStyles, useColors } from '@/core/theme';

/** Tells in a bubble what to sign in with. */
export function LoginHint() {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  // Android measures from below the status bar, while the modal begins above it.
  const { top } = useSafeAreaInsets();
  const offset = Platform.OS === 'android' ? top : 0;
  const icon = useRef<View>(null);
  const [place, setPlace] = useState<{ x: number; y: number }>();
  const close = () => setPlace(undefined);

  return (
    <>
      <Touchable
        ref={icon}
        reach={13}
        aria-label={t('auth:login.toGoIn')}
        onPress={() => icon.current?.measureInWindow((x, y, width) => setPlace({ x: x + width / 2, y }))}
      >
        <Svg width={19} height={19} viewBox="0 0 24 24" fill="none">
          <Circle cx={12} cy={12} r={10} stroke={colors.primary[300]} strokeWidth={2} />
          <Path d="M12 11v6M12 7v.01" stroke={colors.primary[300]} strokeWidth={2.4} strokeLinecap="round" />
        </Svg>
      </Touchable>
      <Modal
        aria-label={t('auth:login.accessAccount')}
        visible={place !== undefined}
        transparent
        animationType="fade"
        statusBarTranslucent
        navigationBarTranslucent
        onRequestClose={close}
      >
        <View style={styles.screen} onStartShouldSetResponder={() => true} onResponderRelease={close}>
          {place && (
            <View style={[styles.above, { top: place.y + offset - 6 }]}>
              <View role="tooltip" style={styles.bubble}>
                <Text size="small" style={styles.text}>
                  {t('auth:login.toGoIn')}
                </Text>
              </View>
              <View style={[styles.tip, { marginLeft: place.x - 24 - 7 }]} />
            </View>
          )}
        </View>
      </Modal>
    </>
  );
}

const useStyles = makeStyles((colors) => ({
  screen: { flex: 1 },
  above: { position: 'absolute', left: 24, right: 24, transform: [{ translateY: '-100%' }] },
  bubble: { padding: 16, borderRadius: 8, backgroundColor: colors.neutral[500] },
  text: { color: colors.common.white },
  tip: {
    width: 14,
    height: 7,
    borderLeftWidth: 7,
    borderRightWidth: 7,
    borderTopWidth: 7,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: colors.neutral[500],
  },
}));
