import type { ReactNode, Ref } from 'react';
import {
  Platform,
  type StyleProp,
  TextInput,
  type TextInputProps,
  type TextProps,
  type TextStyle,
  View,
} from 'react-native';
import { counted, type InputHandle, useFloatingLabelStyles, useTypedText } from '../shared';
import { makePaletteStyles, typography, usePalette } from '../tokens';
import { PasswordToggle, type PasswordToggleProps } from './PasswordToggle';
import { Text } from './Text';

/** Properties that every text field of the package accepts, besides those of a text input. */
export type FloatingLabelInputProps = Omit<
  TextInputProps,
  | 'ref'
  | 'style'
  | 'editable'
  | 'keyboardType'
  | 'autoCapitalize'
  | 'placeholderTextColor'
  | 'onFocus'
  | 'onBlur'
  | 'onChange'
  | 'onSubmitEditing'
  | 'secureTextEntry'
  | 'selection'
> &
  PasswordToggleProps & {
    ref?: Ref<InputHandle>;
    /** Shown on the top border. */
    label?: string;
    labelProps?: Omit<TextProps, 'style'>;
    labelBackgroundColor?: string;
    /** Style of the typed text. */
    textInputStyles?: StyleProp<TextStyle>;
    /** Called by the return key of the keyboard. */
    onSubmit?: () => void;
    leftComponent?: ReactNode;
    rightComponent?: ReactNode;
    /** Shows how many characters are left until `maxLength`. */
    showCountdown?: boolean;
    countdownLabel?: string;
    showCountdownStyles?: StyleProp<TextStyle>;
  };

type Props = FloatingLabelInputProps &
  Pick<TextInputProps, 'editable' | 'keyboardType' | 'autoCapitalize' | 'onFocus' | 'onBlur'> & {
    /** Receives the typed text and returns the text to show. */
    changingText: (typed: string) => string;
    colors: { border: string; text?: string };
    isLabelFocusable?: boolean;
    isPassword?: boolean;
    hasToggle?: boolean;
    /** Shown instead of the text input. */
    chosen?: ReactNode;
  };

/** The box of the package's text fields. A tap anywhere in it focuses the input. */
export function FloatingLabelInput({
  ref,
  label,
  labelProps,
  labelBackgroundColor,
  isLabelFocusable = true,
  colors,
  changingText,
  textInputStyles,
  onSubmit,
  leftComponent,
  rightComponent,
  isPassword = false,
  hasToggle = isPassword,
  togglePassword,
  onTogglePassword,
  customShowPasswordImage,
  customHidePasswordImage,
  customShowPasswordComponent,
  customHidePasswordComponent,
  showPasswordContainerStyles,
  showPasswordImageStyles,
  showCountdown = false,
  countdownLabel = '',
  showCountdownStyles,
  chosen,
  onSelectionChange,
  ...rest
}: Props) {
  const styles = useStyles();
  const { fontDisabled, backgroundWhite } = usePalette();
  const large = useFloatingLabelStyles(10);
  const typed = useTypedText({ ref, changingText, isPassword, onSelectionChange });
  const { value = '', maxLength } = rest;
  const color = colors.text && { color: colors.text };

  return (
    <View
      {...typed.boxProps}
      style={[
        styles.box,
        large.box,
        { borderColor: colors.border },
        rightComponent !== undefined && styles.withRightComponent,
      ]}
    >
      {label ? (
        <View
          {...(!isLabelFocusable && { onStartShouldSetResponder: () => true })}
          style={[styles.label, large.label, { backgroundColor: labelBackgroundColor ?? backgroundWhite }]}
        >
          {/* Screen readers read the label as the name of the input. Only Android's does not. */}
          <Text
            aria-hidden={Platform.OS !== 'android'}
            numberOfLines={1}
            {...labelProps}
            typography="label"
            textStyles={[styles.labelText, color]}
            label={label}
          />
        </View>
      ) : null}
      {leftComponent}
      {chosen ?? (
        <TextInput
          aria-label={label || rest.placeholder}
          // Fields without automatic capitals are for e-mail addresses and passwords.
          autoCorrect={rest.autoCapitalize !== 'none'}
          {...rest}
          {...typed.inputProps}
          onSubmitEditing={onSubmit && counted(onSubmit)}
          placeholderTextColor={fontDisabled}
          style={[styles.input, { height: 48 * large.scale }, color, textInputStyles]}
        />
      )}
      {rightComponent}
      {hasToggle && (
        <PasswordToggle
          isHidden={typed.isHidden}
          onSwitch={typed.togglePassword}
          {...{
            togglePassword,
            onTogglePassword,
            customShowPasswordImage,
            customHidePasswordImage,
            customShowPasswordComponent,
            customHidePasswordComponent,
            showPasswordContainerStyles,
            showPasswordImageStyles,
          }}
        />
      )}
      {showCountdown && maxLength !== undefined && (
        <Text
          textStyles={[styles.countdown, showCountdownStyles]}
          label={`${maxLength - value.length} ${countdownLabel}`}
        />
      )}
    </View>
  );
}

const { color, fontFamily, fontSize } = typography.paragraphSmall;

const useStyles = makePaletteStyles((_, { defaultWhite, nexaRegular }) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 8,
    backgroundColor: defaultWhite,
  },
  withRightComponent: { paddingRight: 0 },
  label: { position: 'absolute', zIndex: 999, left: 20, maxWidth: '85%', paddingHorizontal: 5 },
  labelText: { fontFamily: nexaRegular, lineHeight: 22 },
  input: {
    flex: 1,
    minWidth: 0,
    paddingTop: 4,
    paddingHorizontal: 10,
    paddingBottom: 0,
    color,
    fontFamily,
    fontSize,
    // The border shows the focus. Browsers would draw a second frame inside it.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  countdown: { position: 'absolute', right: 11, bottom: 0, fontFamily, fontSize: 10, color: '#49658c' },
}));
