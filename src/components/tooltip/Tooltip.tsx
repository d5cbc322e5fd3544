import { Touchable, useHasBeen } from 'kairu-app-components/shared';
import { type ReactNode, useRef, useState } from 'react';
import { Platform, type StyleProp, type View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Bubble, type Control } from './Bubble';
import type { Side } from './bubblePlace';

type Props = {
  /** The control that the bubble explains itself from. */
  children: ReactNode;
  /** What a screen reader calls the control, where it shows no text. */
  label?: string;
  text: string;
  width?: number;
  /** Where the bubble stands if there is room. */
  side?: Side;
  style?: StyleProp<ViewStyle>;
};

/** A control that explains something in a bubble beside it. Any tap closes the bubble. */
export function Tooltip({ children, label, text, width = 250, side, style }: Props) {
  // Android measures from below the status bar, while the modal begins above it.
  const insets = useSafeAreaInsets();
  const offset = Platform.OS === 'android' ? insets.top : 0;
  const ref = useRef<View>(null);
  const [control, setControl] = useState<Control>();
  const hasBeenOpen = useHasBeen(control !== undefined);

  const open = () =>
    ref.current?.measureInWindow((x, y, ownWidth, ownHeight) =>
      setControl({ x, y: y + offset, width: ownWidth, height: ownHeight }),
    );

  return (
    <>
      <Touchable
        ref={ref}
        aria-label={label}
        aria-expanded={control !== undefined}
        reach={13}
        style={style}
        onPress={open}
      >
        {children}
      </Touchable>
      {hasBeenOpen && (
        <Bubble
          control={control}
          text={text}
          width={width}
          side={side}
          onClose={() => setControl(undefined)}
        />
      )}
    </>
  );
}
