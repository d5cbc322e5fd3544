import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

const App = () => <Text testID="usable">Ok</Text>;

registerRootComponent(App);
