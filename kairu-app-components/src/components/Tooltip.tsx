import { type ReactNode, use } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Popover } from '../shared';
import { texts } from '../texts';
import { usePalette } from '../tokens';

type Props = {
  /** The control that opens the bubble. */
  content: ReactNode;
  /** Accessible name of the control, if it shows no text. */
  'aria-label'?: string;
  popoverContent: ReactNode;
  width?: number;
  height?: number;
  /** Style of the line that holds `content`. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Style of the bubble. */
  tooltipContainerStyle?: StyleProp<ViewStyle>;
};

export function Tooltip({
  content,
  'aria-label': label,
  popoverContent,
  width = 250,
  height,
  containerStyle,
  tooltipContainerStyle,
}: Props) {
  const { neutral } = usePalette();
  const insets = use(SafeAreaInsetsContext);
  return (
    <View style={[styles.line, containerStyle]}>
      <Popover
        label={label}
        about={texts.explanation}
        width={width}
        measuredFrom={Platform.OS === 'android' ? insets?.top : 0}
        color={neutral[400]}
        bubbleStyle={[{ height }, tooltipContainerStyle]}
        content={popoverContent}
      >
        {content}
      </Popover>
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row' } });
