import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Icon } from '../drawings/Icon';
import { Touchable } from '../shared';
import { texts } from '../texts';
import { makePaletteStyles, usePalette } from '../tokens';
import { Text } from './Text';

type Props = {
  /** The text. `children` are shown only without it. */
  label?: string;
  children?: ReactNode;
  checked?: boolean;
  disabled?: boolean;
  /** Fills the chip with colour while it is checked. */
  withBackground?: boolean;
  callback?: () => void;
  /** Shows a separate button with a check mark. */
  leftButton?: boolean;
  leftButtonCallback?: () => void;
  /** Shows a separate button with a bin. */
  rightButton?: boolean;
  rightButtonCallback?: () => void;
  iconSize?: number;
  /** Gap below the chip. */
  rowSpace?: number;
  style?: StyleProp<ViewStyle>;
};

export function Chip({
  label,
  children,
  checked = false,
  disabled = false,
  withBackground = false,
  callback,
  leftButton = false,
  leftButtonCallback,
  rightButton = false,
  rightButtonCallback,
  iconSize = 18,
  rowSpace = 8,
  style,
}: Props) {
  const styles = useStyles();
  const { primary, neutral } = usePalette();
  const [isPressed, setIsPressed] = useState(false);
  const color = disabled ? neutral[300] : checked ? primary[300] : primary[500];
  const buttons = { size: iconSize, isOn: checked && !disabled, disabled };

  return (
    <View
      style={[
        styles.chip,
        { marginBottom: rowSpace },
        checked && styles.checked,
        checked && withBackground && styles.filled,
        disabled && styles.disabled,
        isPressed && styles.pressed,
        style,
      ]}
    >
      {leftButton && (
        <ChipButton {...buttons} icon="check" name={texts.confirm} of={label} onPress={leftButtonCallback} />
      )}
      {/* The buttons stand beside the checkbox, because screen readers don't find a button inside
          another control. */}
      <Touchable
        role="checkbox"
        aria-checked={checked}
        disabled={disabled}
        reach={{ top: 6, bottom: 6, left: leftButton ? 0 : 6, right: rightButton ? 0 : 6 }}
        onPress={callback}
        onPressIn={() => setIsPressed(true)}
        onPressOut={() => setIsPressed(false)}
        pressedStyle={null}
        style={styles.label}
      >
        {label || typeof children === 'string' ? (
          <Text typography="label" color={color} label={label}>
            {children}
          </Text>
        ) : (
          children
        )}
      </Touchable>
      {rightButton && (
        <ChipButton {...buttons} icon="trash" name={texts.remove} of={label} onPress={rightButtonCallback} />
      )}
    </View>
  );
}

type ButtonProps = {
  icon: 'check' | 'trash';
  size: number;
  name: string;
  /** Label of the chip, for the button's accessible name. */
  of?: string;
  isOn: boolean;
  disabled: boolean;
  onPress?: () => void;
};

function ChipButton({ icon, size, name, of = '', isOn, disabled, onPress }: ButtonProps) {
  const styles = useStyles();
  const { primary, fontDisabled } = usePalette();
  const [isHeld, setIsHeld] = useState(false);
  return (
    <Touchable
      aria-label={`${name} ${of}`.trim()}
      disabled={disabled}
      reach={8}
      onPress={onPress}
      onPressIn={() => setIsHeld(true)}
      onPressOut={() => setIsHeld(false)}
      pressedStyle={styles.pressed}
      style={icon === 'check' ? styles.left : styles.right}
    >
      <Icon name={icon} size={size} color={isHeld ? primary[400] : isOn ? primary[300] : fontDisabled} />
    </Touchable>
  );
}

const useStyles = makePaletteStyles(({ primary, fontDisabled, backgroundDisabled }) => ({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    borderWidth: 1,
    borderRadius: 32,
    borderColor: fontDisabled,
  },
  checked: { borderColor: primary[300] },
  filled: { backgroundColor: primary[100] },
  disabled: { borderColor: backgroundDisabled, backgroundColor: backgroundDisabled },
  pressed: { opacity: 0.6 },
  label: { flexShrink: 1, paddingHorizontal: 16 },
  left: { marginLeft: 8, marginRight: -8 },
  right: { marginLeft: -8, marginRight: 8 },
}));
