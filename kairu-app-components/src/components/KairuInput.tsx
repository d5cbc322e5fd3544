import { useId } from 'react';
import { Image, type ImageSourcePropType, type StyleProp, View, type ViewStyle } from 'react-native';
import { describedBy, fieldMasks, type MaskType, Touchable, useFieldState, useMaskedText } from '../shared';
import { texts } from '../texts';
import { makePaletteStyles, usePalette } from '../tokens';
import { FieldError } from './FieldError';
import { FloatingLabelInput, type FloatingLabelInputProps } from './FloatingLabelInput';
import { fieldColors, lookOrder } from './fieldColors';
import { StrengthMeter } from './StrengthMeter';

type Props = FloatingLabelInputProps & {
  maskType?: MaskType;
  /** Takes a CPF as well as free text, and masks only the former. */
  isMultipleMask?: boolean;
  password?: boolean;
  /** "weak", "medium" or "strong" fill a meter, which takes the place of the error line. */
  passwordStrength?: string;
  required?: boolean;
  isValid?: boolean;
  errorMessage?: string;
  success?: boolean;
  disabled?: boolean;
  /** A picture to press. It needs a `rightComponent`, and takes its place. */
  icon?: ImageSourcePropType;
  iconLabel?: string;
  handlePress?: () => void;
  onInputFocus?: () => void;
  onInputBlur?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  flex?: boolean;
  /** False: a tap on the label does not begin typing. */
  isLabelFocusable?: boolean;
};

export function KairuInput({
  value,
  onChangeText,
  maskType,
  isMultipleMask,
  password = false,
  passwordStrength,
  required = false,
  isValid = true,
  errorMessage,
  success = false,
  disabled = false,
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
  const palette = usePalette();
  const errorId = useId();
  const masked = useMaskedText({ value, maskType, isMultipleMask, followsValue: false, onChangeText });
  const { isMissing, look, onFocus, onBlur } = useFieldState({
    text: masked.text ?? masked.shown ?? '',
    isRequired: required,
    isValid,
    success,
    isDisabled: disabled,
    order: lookOrder,
    onInputFocus,
    onInputBlur,
  });

  const hasMeter = passwordStrength !== undefined;
  const hasError = !hasMeter && (!isValid || isMissing);
  const message = isMissing ? texts.required : errorMessage;
  const isIcon = icon !== undefined && rightComponent !== undefined && !password;

  return (
    <View style={[styles.container, containerStyle, flex && styles.flex]}>
      <FloatingLabelInput
        {...rest}
        {...(hasError && { 'aria-invalid': true, ...describedBy(errorId, message) })}
        value={masked.text}
        changingText={masked.changingText}
        maxLength={masked.maxLength ?? maxLength}
        editable={!disabled}
        autoCapitalize={maskType === 'email' || password ? 'none' : 'sentences'}
        keyboardType={maskType ? fieldMasks[maskType].keyboard : 'default'}
        onFocus={onFocus}
        onBlur={onBlur}
        colors={fieldColors(look, palette)}
        isPassword={password}
        rightComponent={
          isIcon ? (
            <Touchable aria-label={iconLabel} reach={14} onPress={handlePress} style={styles.icon}>
              <Image source={icon} style={styles.picture} />
            </Touchable>
          ) : (
            rightComponent
          )
        }
      />
      {hasMeter && <StrengthMeter strength={passwordStrength} />}
      {hasError && <FieldError id={errorId} message={message} />}
    </View>
  );
}

const useStyles = makePaletteStyles(() => ({
  container: { justifyContent: 'center', width: '100%' },
  flex: { flex: 1 },
  icon: { marginRight: 10 },
  picture: { width: 14.5, height: 14.5 },
}));
