import { FlatList, type FlatListProps, ScrollView, type ScrollViewProps, View } from 'react-native';
import { Cell } from './Cell';

const separators = {
  12: () => <View style={{ height: 12 }} />,
  16: () => <View style={{ height: 16 }} />,
};

type Props<Item> = Omit<FlatListProps<Item>, 'ItemSeparatorComponent'> & {
  /**
   * Between two items. It belongs to them: the list reckons with their heights alone, and with room that it doesn't
   * know of it would lose its place and draw a hundred at once.
   */
  gap: keyof typeof separators;
};

/**
 * A list that draws only what is near. In a browser a screen has neither size nor place while another one covers it:
 * a list that heard of it would lose the patient's place.
 */
export const LongList = <Item,>({ gap, ...props }: Props<Item>) => (
  <FlatList
    showsVerticalScrollIndicator={false}
    // An old phone draws a few at a time between two frames.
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
