import { useEffect, useEffectEvent, useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { RadioList } from './RadioList';
import { ReadOnlyRadios } from './ReadOnlyRadios';
import type { Option } from './types';

type Props<V extends Option['value']> = {
  data: readonly Option<V>[];
  /** Called with the empty item (label and value '') right after the first display, then with each new choice. */
  selectedRadio: (item: Option<V | ''>) => void;
  /** What is asked, for screen readers. */
  label?: string;
  /** Place of the option chosen at start, counted from 1; 0 is none. */
  initial?: number;
  /** Shows an answer instead of asking for one. */
  disabled?: boolean;
  unstyled?: boolean;
  /** Of the ring and the dot of an answer that is only shown. */
  color?: string;
  containerStyle?: StyleProp<ViewStyle>;
  innerContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  boxStyle?: StyleProp<ViewStyle>;
};

const emptyItem = { label: '', value: '' } as const;

/** A group of round options: one of them holds. */
export function RadioButton<V extends Option['value'] = string>({
  data,
  selectedRadio,
  label,
  initial = 0,
  disabled = false,
  unstyled = false,
  color,
  containerStyle,
  innerContainerStyle,
  textStyle,
  style,
  boxStyle,
}: Props<V>) {
  const [item, setItem] = useState<Option<V | ''>>(emptyItem);
  const tell = useEffectEvent(selectedRadio);
  useEffect(() => void tell(item), [item]);

  if (disabled) {
    return (
      <ReadOnlyRadios {...{ data, label, initial, color, containerStyle, innerContainerStyle, textStyle }} />
    );
  }
  return (
    <RadioList
      {...{ data, label, initial, textStyle }}
      onChosen={setItem}
      optionStyle={innerContainerStyle ?? (unstyled ? boxStyle : undefined)}
      style={style}
      isRow={!unstyled}
    />
  );
}
