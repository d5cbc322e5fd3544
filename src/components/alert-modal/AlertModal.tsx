import { ModalLayer, Touchable, useShowing } from 'kairu-app-components/shared';
import { useState } from 'react';
import { Animated, Text, View } from 'react-native';
import { ThemePalette } from '@/core/brand';
import { makeStyles } from '@/core/theme';
import { type AlertStatus, StatusIcon } from '../status-icon/StatusIcon';

type Props = {
  /** Shows the banner each time it becomes true. The banner closes automatically, without changing this prop. */
  isVisible: boolean;
  title: string;
  status?: AlertStatus;
  buttonTitle?: string;
  onButtonPress?: () => void;
  /** Disables the button. */
  autoClosable?: boolean;
};

const tints: Record<AlertStatus, string> = {
  success: ThemePalette.success200,
  danger: ThemePalette.danger200,
  warning: ThemePalette.warning200,
};

const OUT_OF_SIGHT = -100;

/** A banner that slides in from the top and closes after three seconds. */
export function AlertModal({ isVisible, title, status, buttonTitle, onButtonPress, autoClosable }: Props) {
  const styles = useStyles();
  const [isShown, setIsShown] = useState(isVisible);
  const [wasVisible, setWasVisible] = useState(isVisible);
  if (wasVisible !== isVisible) {
    setWasVisible(isVisible);
    setIsShown(isVisible);
  }
  const { isPresent, progress, dismiss } = useShowing({
    isShown,
    slideMs: 300,
    closingMs: 500,
    showingMs: 3000,
    onEnd: () => setIsShown(false),
  });
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [OUT_OF_SIGHT, 60] });

  if (!isPresent) return null;
  return (
    <ModalLayer label={title} onRequestClose={dismiss}>
      {/* The layer covers the whole screen, so a tap anywhere closes the banner. */}
      <View style={styles.layer} onStartShouldSetResponder={() => true} onResponderRelease={dismiss}>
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
    </ModalLayer>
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
