import { Image, type ImageSourcePropType, View } from 'react-native';
import { fieldMasks, type MaskType, Touchable, useMaskedText } from '../shared';
import { makePaletteStyles } from '../tokens';
import { FloatingLabelInput, type FloatingLabelInputProps } from './FloatingLabelInput';
import { StrengthMeter } from './StrengthMeter';
import { type FieldProps, useField } from './useField';

type Props = FloatingLabelInputProps &
  FieldProps & {
    /** A button with a picture. It replaces the `rightComponent`, and is shown only if that is set. */
    icon?: ImageSourcePropType;
    /** Accessible name of the icon. Defaults to the label of the field, or else to its placeholder. */
    iconLabel?: string;
    handlePress?: () => void;
    maskType?: MaskType;
    /** Accepts a CPF or any other text, and masks only a CPF. */
    isMultipleMask?: boolean;
    password?: boolean;
    /** "weak", "medium" or "strong". Shows a meter instead of the error message. */
    passwordStrength?: string;
    flex?: boolean;
    /** Set to false if a tap on the label must not focus the input. */
    isLabelFocusable?: boolean;
  };

export function KairuInput({
  value,
  onChangeText,
  maskType,
  isMultipleMask,
  password = false,
  passwordStrength,
  required,
  isValid,
  errorMessage,
  success,
  disabled,
  rightComponent,
  icon,
  iconLabel,
  handlePress,
  onInputFocus,
  onInputBlur,
  containerStyle,
  flex = false,
  maxLength,
  ...rest
}: Props) {
  const styles = useStyles();
  const masked = useMaskedText({ value, maskType, isMultipleMask, followsValue: false, onChangeText });
  const hasMeter = passwordStrength !== undefined;
  const { inputProps, error } = useField({
    text: masked.text ?? masked.shown ?? '',
    hasMessage: !hasMeter,
    ...{ required, isValid, errorMessage, success, disabled, onInputFocus, onInputBlur },
  });
  const isIcon = icon !== undefined && rightComponent !== undefined && !password;

  return (
    <View style={[styles.container, containerStyle, flex && styles.flex]}>
      <FloatingLabelInput
        {...rest}
        {...inputProps}
        value={masked.text}
        changingText={masked.changingText}
        maxLength={masked.maxLength ?? maxLength}
        autoCapitalize={maskType === 'email' || password ? 'none' : 'sentences'}
        keyboardType={maskType ? fieldMasks[maskType].keyboard : 'default'}
        isPassword={password}
        rightComponent={
          isIcon ? (
            <Touchable
              aria-label={iconLabel || rest.label || rest.placeholder}
              reach={14}
              onPress={handlePress}
              style={styles.icon}
            >
              <Image source={icon} style={styles.picture} />
            </Touchable>
          ) : (
            rightComponent
          )
        }
      />
      {hasMeter && <StrengthMeter strength={passwordStrength} />}
      {error}
    </View>
  );
}

const useStyles = makePaletteStyles(() => ({
  container: { justifyContent: 'center', width: '100%' },
  flex: { flex: 1 },
  icon: { marginRight: 10 },
  picture: { width: 14.5, height: 14.5 },
}));
