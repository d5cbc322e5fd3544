import { useEffect, useEffectEvent, useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { RadioList } from './RadioList';
import { ReadOnlyRadios } from './ReadOnlyRadios';
import type { Option } from './types';

type Props<V extends Option['value']> = {
  data: readonly Option<V>[];
  /** Called with the empty item (label and value '') after the first render, then with each new choice. */
  selectedRadio: (item: Option<V | ''>) => void;
  /** Accessible name of the group. */
  label?: string;
  /** Position of the option that is chosen at first, counted from 1. 0 means none. */
  initial?: number;
  /** Shows the options read-only. */
  disabled?: boolean;
  unstyled?: boolean;
  /** Colour of the chosen option's ring and dot, if `disabled` is set. */
  color?: string;
  containerStyle?: StyleProp<ViewStyle>;
  innerContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  boxStyle?: StyleProp<ViewStyle>;
};

const emptyItem = { label: '', value: '' } as const;

/** A group of round options, of which one can be chosen. */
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
  const reportChoice = useEffectEvent(selectedRadio);
  useEffect(() => void reportChoice(item), [item]);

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
