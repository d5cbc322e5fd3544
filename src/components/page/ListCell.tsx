import { View, type ViewProps } from 'react-native';

/**
 * For the cells of long lists. In a browser a screen has no size while another one covers it: the list would take its
 * cells for empty, and lose the patient's place.
 */
export const ListCell = ({ onLayout, ...cell }: ViewProps) => (
  <View
    {...cell}
    onLayout={(event) => {
      if (event.nativeEvent.layout.height > 0) onLayout?.(event);
    }}
  />
);
