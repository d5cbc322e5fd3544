import {
  FlatList,
  type FlatListProps,
  ScrollView,
  type ScrollViewProps,
  View,
  type ViewProps,
} from 'react-native';

/**
 * A list that draws only what is near. In a browser a screen has neither size nor place while another one covers it:
 * a list that heard of it would lose the patient's place.
 */
export const LongList = <Item,>(props: FlatListProps<Item>) => (
  <FlatList
    showsVerticalScrollIndicator={false}
    {...props}
    CellRendererComponent={Cell}
    renderScrollComponent={renderScroll}
  />
);

const Cell = ({ onLayout, ...cell }: ViewProps) => (
  <View
    {...cell}
    onLayout={(event) => {
      if (event.nativeEvent.layout.height > 0) onLayout?.(event);
    }}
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
