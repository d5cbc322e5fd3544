import { useRoute } from '@react-navigation/native';
import { FlatList, Text } from 'react-native';

/** "200 rows" opens a list with as many, and with nothing in them. */
export default function YardstickRows() {
  const rows = Array.from({ length: Number.parseInt(useRoute().name, 10) }, (_, place) => String(place));
  return (
    <FlatList
      data={rows}
      keyExtractor={(row) => row}
      renderItem={({ item }) => <Text style={{ height: 100 }}>{`Row ${item}`}</Text>}
    />
  );
}
