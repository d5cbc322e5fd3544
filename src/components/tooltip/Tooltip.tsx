import { Popover, type Side } from 'kairu-app-components/shared';
import type { ReactNode } from 'react';
import { Platform, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useColors } from '@/core/theme';
import { Text } from '../text/Text';

type Props = {
  /** The control that opens the bubble. */
  children: ReactNode;
  /** Accessible name of the control, if it shows no text. */
  label?: string;
  text: string;
  width?: number;
  /** The side on which the bubble opens if there is space. */
  side?: Side;
  style?: StyleProp<ViewStyle>;
};

/** A control that explains something in a bubble beside it. */
export function Tooltip({ text, width = 250, ...control }: Props) {
  const colors = useColors();
  const insets = useSafeAreaInsets();
  return (
    <Popover
      {...control}
      about={text}
      width={width}
      measuredFrom={Platform.OS === 'android' ? insets.top : 0}
      color={colors.neutral[400]}
      backdropColor="rgba(0, 0, 0, .5)"
      content={
        <Text size="small" style={{ padding: 16, textAlign: 'center', color: colors.common.white }}>
          {text}
        </Text>
      }
    />
  );
}
