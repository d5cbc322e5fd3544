/*
 * A search field that lists suggestions under the input and shows a chosen one as a removable
 * chip. The parent owns the text, the list and the choice: typed text is masked here, goes out
 * through `onChangeText` and comes back as `value`, which together with `filteredData` decides
 * whether the list is open. `useField` supplies the input's validation props and the error shown
 * below.
 */
import { type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import { Icon } from '../drawings/Icon';
import { maskText, Touchable } from '../shared';
import { texts } from '../texts';
import { makePaletteStyles, usePalette } from '../tokens';
import { amountAfter } from './currencyMask';
import { FloatingLabelInput, type FloatingLabelInputProps } from './FloatingLabelInput';
import { type Suggestion, Suggestions } from './Suggestions';
import { Text } from './Text';
import { type FieldProps, useField } from './useField';

type Props<S extends Suggestion> = Omit<
  FloatingLabelInputProps,
  'showCountdown' | 'countdownLabel' | 'showCountdownStyles'
> &
  FieldProps & {
    /** The suggestions. The parent keeps the typed text and filters them. */
    filteredData?: readonly S[];
    onSelectFilter?: (suggestion: S) => void;
    /** Shown as a chip instead of the text. */
    selectedFilter?: Suggestion;
    /**
     * Called by the chip's remove button. The parent has to clear `selectedFilter` for the input
     * to return.
     */
    unSelectFilter?: () => void;
    /** Shows the label. Otherwise only screen readers get it. */
    showLabel?: boolean;
    /**
     * Its length also replaces `maxLength`, so a mask of 14 characters admits 14. For the text
     * itself, `maskType` "currency" goes first.
     */
    mask?: string;
    maskType?: 'currency';
    currency?: string;
    /** "," formats 1,234.50, anything else 1.234,50. */
    currencyDivider?: string;
    isPassword?: boolean;
  };

export function SearchBox<S extends Suggestion>({
  value,
  onChangeText,
  filteredData = [],
  onSelectFilter,
  selectedFilter,
  unSelectFilter,
  label = '',
  showLabel = false,
  mask,
  maskType,
  currency,
  currencyDivider,
  required,
  isValid,
  errorMessage,
  success,
  disabled,
  rightComponent,
  onInputFocus,
  onInputBlur,
  containerStyle,
  maxLength,
  ...rest
}: Props<S>) {
  const styles = useStyles();
  // Wraps the input and the list but not the error, so the view passed to `Suggestions` does not
  // include the error's height.
  const box = useRef<View>(null);
  // These props are taken out of `rest` and reach the input only through `inputProps`, which is
  // spread after `rest` and so wins over it.
  const { inputProps, error } = useField({
    text: value,
    ...{ required, isValid, errorMessage, success, disabled, onInputFocus, onInputBlur },
  });

  // Returns the text that holds after the change, which can differ from what was typed.
  const changingText = (typed: string) => {
    const before = value ?? '';
    const text =
      maskType === 'currency'
        ? amountAfter(typed, before, { currency, currencyDivider })
        : mask
          ? maskText(typed, mask)
          : typed;
    // The currency mask can give no result. The old text then stays and the parent hears nothing.
    // An empty string is not undefined, so clearing the field still gets through.
    if (text === undefined) return before;
    onChangeText?.(text);
    return text;
  };

  const chosen = selectedFilter?.value;
  // Needs text, at least one suggestion and no choice: "an" with three matches opens the list, and
  // the same with a chip keeps it closed.
  const isOpen = !chosen && Boolean(value) && filteredData.length > 0;

  return (
    // Raised above the elements that follow, because the open list covers them.
    <View style={[styles.container, containerStyle, isOpen && styles.above]}>
      <View ref={box}>
        <FloatingLabelInput
          aria-label={label || rest.placeholder}
          {...rest}
          {...inputProps}
          label={showLabel ? label : undefined}
          value={value}
          changingText={changingText}
          maxLength={mask?.length ?? maxLength}
          autoCapitalize="sentences"
          autoComplete="off"
          autoCorrect={false}
          hasToggle={false}
          rightComponent={rightComponent === undefined ? <SearchMark /> : rightComponent}
          chosen={chosen ? <Filter name={chosen} onRemove={unSelectFilter} /> : undefined}
        />
        {isOpen && <Suggestions box={box} data={filteredData} onSelect={onSelectFilter} />}
      </View>
      {error}
    </View>
  );
}

/**
 * Used only if `rightComponent` is undefined, so a parent can pass null to have no mark.
 */
function SearchMark(): ReactNode {
  const styles = useStyles();
  const { white } = usePalette();
  return (
    <View style={styles.mark}>
      <Icon name="search" size={24} color={white} />
    </View>
  );
}

/**
 * The button's label includes the name, so that screen readers say what it removes.
 */
function Filter({ name, onRemove }: { name: string; onRemove?: () => void }) {
  const styles = useStyles();
  const { primary } = usePalette();
  return (
    <View style={styles.filterArea}>
      <View style={styles.filter}>
        <Text typography="label" textStyles={styles.name} label={name} />
        <Touchable aria-label={`${texts.remove} ${name}`} reach={12} onPress={onRemove}>
          <Icon name="close" size={18} color={primary[300]} />
        </Touchable>
      </View>
    </View>
  );
}

/**
 * `mark` stretches to the height of the input, with 48 as its minimum. Both `filter` and `name`
 * may shrink, so a long name gives way before the remove button is pushed out.
 */
const useStyles = makePaletteStyles(({ primary }) => ({
  container: { justifyContent: 'center', width: '100%' },
  above: { zIndex: 999999999 },
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'stretch',
    width: 48,
    minHeight: 48,
    borderTopRightRadius: 7,
    borderBottomRightRadius: 7,
    backgroundColor: primary[300],
  },
  filterArea: { flex: 1, flexDirection: 'row', paddingTop: 8, paddingRight: 8 },
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    paddingVertical: 2,
    paddingHorizontal: 12,
    borderRadius: 20,
    backgroundColor: primary[200],
  },
  name: { flexShrink: 1, marginRight: 12 },
}));
