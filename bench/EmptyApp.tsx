import '@/core/i18n';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { persistor, store } from '@/store';

const Stack = createNativeStackNavigator();

/** What no version of the app can do without: the navigator, the store with its saved state, the texts. */
function App() {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => void persistor.restored.then(() => setIsReady(true)), []);
  if (!isReady) return null;
  return (
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Empty" component={Empty} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>
  );
}

function Empty() {
  const { t } = useTranslation();
  return <Text testID="usable">{t('components:simpleModal.ok')}</Text>;
}

registerRootComponent(App);
