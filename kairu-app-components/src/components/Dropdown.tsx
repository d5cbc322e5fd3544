import { use, useId, useState } from 'react';
import { Animated, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Icon } from '../drawings/Icon';
import {
  BottomSheet,
  describedBy,
  OptionList,
  Touchable,
  useFloatingLabelStyles,
  useGlide,
  withEmptyOption,
} from '../shared';
import { texts } from '../texts';
import { makePaletteStyles, type Palette, usePalette } from '../tokens';
import { Space } from './Space';
import { Text } from './Text';

type DropdownOption<Value> = { label: string; value: Value; key?: string };

type Props<Value> = {
  options?: readonly DropdownOption<Value>[];
  /** If no option has this value, the placeholder is shown. */
  value?: Value | '' | null;
  /** "No choice" has the index 0 and the value null. */
  onValueSelected?: (value: Value | null, index: number) => void;
  label?: string;
  placeholder?: string;
  disabled?: boolean;
  error?: boolean;
  errorMessage?: string;
  onOpen?: () => void;
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  /** Style of the placeholder. */
  labelStyles?: StyleProp<TextStyle>;
  inputStyles?: StyleProp<ViewStyle>;
};

const noOptions = [{ key: '', label: '', value: '' }];

export function Dropdown<Value = string>({
  options = noOptions as DropdownOption<Value>[],
  value,
  onValueSelected,
  label,
  placeholder = texts.select,
  disabled = false,
  error = false,
  errorMessage,
  onOpen,
  onClose,
  style,
  iconStyle,
  labelStyles,
  inputStyles,
}: Props<Value>) {
  const styles = useStyles();
  const palette = usePalette();
  const large = useFloatingLabelStyles(12);
  const errorId = useId();
  const insets = use(SafeAreaInsetsContext);
  const [isOpen, setIsOpen] = useState(false);
  const turn = useGlide(isOpen ? 1 : 0, { ms: 300 });
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });

  const { entries, chosen } = withEmptyOption({ label: placeholder, value: null }, options, value);
  const isChosen = chosen > 0;
  const colors = colorsOf(palette, { disabled, error, isOpen, isChosen });

  const open = () => {
    setIsOpen(true);
    onOpen?.();
  };
  const close = () => {
    setIsOpen(false);
    onClose?.();
  };
  const choose = (index: number) => {
    close();
    onValueSelected?.(entries[index]?.value ?? null, index);
  };

  return (
    <View style={style}>
      <Touchable
        aria-expanded={isOpen}
        disabled={disabled}
        {...(error && describedBy(errorId, errorMessage))}
        onPress={open}
        style={[
          styles.box,
          large.box,
          { minHeight: 48 * large.scale, borderColor: colors.border },
          inputStyles,
        ]}
      >
        {label ? (
          <View style={[styles.label, large.label]}>
            <Text numberOfLines={1} color={colors.label} textStyles={styles.labelText} label={label} />
          </View>
        ) : null}
        <Text
          numberOfLines={1}
          typography="paragraphSmall"
          color={colors.text}
          textStyles={[styles.text, !isChosen && labelStyles]}
          label={entries[chosen]?.label}
        />
        <View style={styles.arrow}>
          <Animated.View style={[{ transform: [{ rotate }] }, iconStyle]}>
            <Icon name="expand-more" size={18} color={palette.fontDisabled} />
          </Animated.View>
        </View>
      </Touchable>
      {error && (
        <>
          <Space size={4} />
          <Text
            id={errorId}
            aria-live="polite"
            typography="microCopy"
            color={palette.danger[300]}
            label={errorMessage}
          />
        </>
      )}
      <BottomSheet
        isVisible={isOpen}
        label={label || placeholder}
        onRequestClose={close}
        onPressBeside={close}
        slideMs={300}
        color={palette.white}
        inset={insets?.bottom}
        scrolls={false}
        bar={
          <View style={styles.bar}>
            <Text flex role="heading" typography="headingSmall" label={label || placeholder} />
            <Touchable aria-label={texts.close} reach={10} onPress={close}>
              <Icon name="close" size={24} color={palette.neutral[400]} />
            </Touchable>
          </View>
        }
      >
        <OptionList
          label={label || placeholder}
          entries={entries}
          chosen={chosen}
          onChosen={choose}
          colors={{ line: palette.neutral[100], pressed: palette.primary[100] }}
        >
          {(entry, isCurrent) => (
            <>
              <Text
                flex
                typography="paragraphLarge"
                color={isCurrent ? palette.primary[300] : undefined}
                label={entry.label}
              />
              {isCurrent && <Icon name="check" size={24} color={palette.primary[300]} />}
            </>
          )}
        </OptionList>
      </BottomSheet>
    </View>
  );
}

type State = { disabled: boolean; error: boolean; isOpen: boolean; isChosen: boolean };

function colorsOf(palette: Palette, { disabled, error, isOpen, isChosen }: State) {
  const { danger, primary, neutral, fontDisabled, backgroundDisabled } = palette;
  if (disabled) return { border: backgroundDisabled, text: fontDisabled, label: fontDisabled };
  const chosenText = error ? danger[300] : neutral[400];
  return {
    border: error ? danger[300] : isOpen ? primary[300] : isChosen ? 'black' : neutral[300],
    text: isChosen ? chosenText : neutral[200],
    label: neutral[300],
  };
}

const useStyles = makePaletteStyles(({ neutral, white }, { nexaRegular }) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    borderWidth: 1,
    borderRadius: 8,
  },
  label: {
    position: 'absolute',
    zIndex: 9999,
    left: 10,
    maxWidth: '85%',
    paddingHorizontal: 5,
    backgroundColor: white,
  },
  labelText: { fontFamily: nexaRegular, lineHeight: 22 },
  text: { width: '85%', paddingLeft: 10 },
  arrow: { width: '15%', alignItems: 'center' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: neutral[100],
  },
}));
