import { View } from 'react-native';
import { Text } from '../text/Text';

/** A stored value with its label above it. */
export const Fact = ({ name, value }: { name: string; value?: string }) => (
  <View style={{ paddingVertical: 4 }}>
    <Text quiet size="small">
      {name}
    </Text>
    <Text>{value}</Text>
  </View>
);
