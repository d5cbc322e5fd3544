import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Touchable, type TouchableProps } from '../shared';
import { makePaletteStyles, variables as packageVariables, type Variables } from '../tokens';
import { definedOnly } from './definedOnly';
import { Text } from './Text';

type Props = Omit<TouchableProps, 'children'> & {
  label: string;
  color?: string;
  fontSize?: number;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  /** Set to true to use `style` instead of the container's own style. Otherwise `style` has no effect. */
  customStyle?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  fullWidth?: boolean;
  variables?: Variables;
};

export function KairuLink({
  label,
  color,
  fontSize,
  disabled = false,
  leftIcon,
  rightIcon,
  customStyle = false,
  style,
  textStyle,
  fullWidth = false,
  variables = packageVariables,
  ...rest
}: Props) {
  const styles = useStyles(variables);
  return (
    <Touchable
      disabled={disabled}
      style={[customStyle ? style : styles.container, fullWidth && styles.fullWidth]}
      {...rest}
    >
      {leftIcon}
      <Text
        label={label}
        textStyles={[
          styles.text,
          definedOnly({ color, fontSize }),
          textStyle,
          disabled && styles.disabledText,
        ]}
      />
      {rightIcon}
    </Touchable>
  );
}

const useStyles = makePaletteStyles(({ primary, neutral }, { nexaExtraBold }) => ({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 17,
    paddingHorizontal: 20,
    borderRadius: 5,
  },
  fullWidth: { width: '100%' },
  text: { fontFamily: nexaExtraBold, fontSize: 16, color: primary[300] },
  disabledText: { color: neutral[200] },
}));
