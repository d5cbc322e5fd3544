import { Touchable, useWayIn } from 'kairu-app-components/shared';
import { useEffect, useState } from 'react';
import { Animated, Modal, Text, View } from 'react-native';
import { ThemePalette } from '@/core/brand';
import { makeStyles } from '@/core/theme';
import { type AlertStatus, StatusIcon } from '../status-icon/StatusIcon';

type Props = {
  /** Turning true shows the banner. It leaves by itself, without changing this flag. */
  isVisible: boolean;
  title: string;
  status?: AlertStatus;
  buttonTitle?: string;
  onButtonPress?: () => void;
  /** Makes the button inert. */
  autoClosable?: boolean;
};

const tints: Record<AlertStatus, string> = {
  success: ThemePalette.success200,
  danger: ThemePalette.danger200,
  warning: ThemePalette.warning200,
};

const SHOWING_MS = 3000;
const OUT_OF_SIGHT = -100;

/** A banner that drops in from the top and leaves after three seconds. */
export function AlertModal({ isVisible, title, status, buttonTitle, onButtonPress, autoClosable }: Props) {
  const styles = useStyles();
  const [step, setStep] = useState<'shown' | 'leaving' | 'gone'>(isVisible ? 'shown' : 'gone');
  const [wasVisible, setWasVisible] = useState(isVisible);
  if (wasVisible !== isVisible) {
    setWasVisible(isVisible);
    if (isVisible) setStep('shown');
    else if (step === 'shown') setStep('leaving');
  }

  const way = useWayIn(step === 'shown', 300);
  const translateY = way.interpolate({ inputRange: [0, 1], outputRange: [OUT_OF_SIGHT, 60] });

  useEffect(() => {
    if (step === 'gone') return;
    const next = step === 'shown' ? 'leaving' : 'gone';
    const timer = setTimeout(() => setStep(next), step === 'shown' ? SHOWING_MS : 500);
    return () => clearTimeout(timer);
  }, [step]);

  const leave = () => setStep('leaving');
  return (
    <Modal
      visible={step !== 'gone'}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={title}
      onRequestClose={leave}
    >
      {/* The layer covers the screen: whoever wants to go on taps the banner away. */}
      <View style={styles.layer} onStartShouldSetResponder={() => true} onResponderRelease={leave}>
        <Animated.View role="alert" style={[styles.banner, { transform: [{ translateY }] }]}>
          {status && tints[status] && (
            <View style={styles.icon}>
              <StatusIcon status={status} color={tints[status]} size={30} />
            </View>
          )}
          <Text style={styles.title}>{title}</Text>
          {Boolean(buttonTitle) && (
            <Touchable disabled={autoClosable} onPress={onButtonPress} reach={13} style={styles.button}>
              <Text style={styles.buttonTitle}>{buttonTitle}</Text>
            </Touchable>
          )}
        </Animated.View>
      </View>
    </Modal>
  );
}

const useStyles = makeStyles((colors) => ({
  layer: { flex: 1, alignItems: 'center' },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: 350,
    maxWidth: '95%',
    padding: 18.6,
    borderRadius: 8,
    backgroundColor: colors.neutral[400],
  },
  icon: { marginRight: 16 },
  title: {
    flex: 1,
    fontFamily: ThemePalette.nexaRegular,
    fontSize: 14,
    lineHeight: 19,
    textAlign: 'center',
    color: colors.secondary[100],
  },
  button: { marginLeft: 16, marginRight: 8 },
  buttonTitle: {
    fontFamily: ThemePalette.nexaRegular,
    fontSize: 14,
    lineHeight: 19,
    color: colors.info[100],
  },
}));
