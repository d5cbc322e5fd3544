import { Touchable, type TouchableProps } from 'kairu-app-components/shared';
import { type ColorValue, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { ThemePalette } from '@/core/brand';
import { makeStyles } from '@/core/theme';

type Props = Omit<TouchableProps, 'children' | 'style' | 'reach'> & {
  label: string;
  color?: ColorValue;
  fontSize?: number;
  /** `style` replaces the default spacing and alignment instead of adding to them. */
  customStyle?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A secondary action beside a button, such as "Not now". */
export function Link({ label, color, fontSize, disabled, customStyle, style, textStyle, ...rest }: Props) {
  const styles = useStyles();
  return (
    <View style={[!customStyle && styles.box, style]}>
      <Touchable disabled={disabled} {...rest} reach={16}>
        <Text
          style={[
            styles.label,
            !customStyle && styles.centred,
            color !== undefined && { color },
            disabled && styles.disabled,
            fontSize !== undefined && { fontSize },
            textStyle,
          ]}
        >
          {label}
        </Text>
      </Touchable>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 17,
    paddingHorizontal: 20,
    borderRadius: 5,
  },
  centred: { textAlign: 'center' },
  label: { fontFamily: ThemePalette.nexaBold, fontSize: 16, color: colors.primary[300] },
  disabled: { color: colors.extra.disabled_font },
}));
