import { FlatList, type FlatListProps, ScrollView, type ScrollViewProps, View } from 'react-native';
import { Cell } from './Cell';

const separators = {
  12: () => <View style={{ height: 12 }} />,
  16: () => <View style={{ height: 16 }} />,
};

type Props<Item> = Omit<FlatListProps<Item>, 'ItemSeparatorComponent'> & {
  /**
   * Space (px) between two items. It is a separator, because the height of an item includes its separator, and the
   * list computes positions from these heights alone. With any other spacing, it would lose its position and render a
   * hundred items at once.
   */
  gap: keyof typeof separators;
};

/**
 * A list that renders only the items near the visible part. In a browser, a screen has neither size nor position
 * while another one covers it. The list ignores the scroll events of that time, because it would lose the
 * patient's position.
 */
export const LongList = <Item,>({ gap, ...props }: Props<Item>) => (
  <FlatList
    showsVerticalScrollIndicator={false}
    // An old phone can render only a few items between two frames.
    maxToRenderPerBatch={3}
    {...props}
    ItemSeparatorComponent={separators[gap]}
    CellRendererComponent={Cell}
    renderScrollComponent={renderScroll}
  />
);

const renderScroll = ({ onScroll, ...props }: ScrollViewProps) => (
  <ScrollView
    {...props}
    onScroll={(event) => {
      if (event.nativeEvent.layoutMeasurement.height > 0) onScroll?.(event);
    }}
  />
);
