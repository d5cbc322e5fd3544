import { useRoute } from '@react-navigation/native';
import { FlatList, Text } from 'react-native';

/** A list of plain rows. The name of the route sets their number, such as "200 rows". */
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
