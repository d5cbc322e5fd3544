import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { counted } from './taps';

type Props = { onPress: () => void; style?: StyleProp<ViewStyle> };

/**
 * Closes a layer that is open above the screen by a tap beside it. Screen readers and keyboards use the layer's own
 * controls instead.
 */
export const TapBeside = ({ onPress, style = StyleSheet.absoluteFill }: Props) => (
  <Pressable
    focusable={false}
    aria-hidden
    importantForAccessibility="no"
    accessible={false}
    android_disableSound
    onPress={counted(onPress)}
    style={style}
  />
);
