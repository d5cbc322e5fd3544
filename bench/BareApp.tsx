import { Text } from 'react-native';

export const App = () => <Text testID="usable">Ok</Text>;
