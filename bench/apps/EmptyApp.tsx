import '@/core/i18n';
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { lazy, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { persistor, store } from '@/store';

const Stack = createNativeStackNavigator();
const YardstickSheet = lazy(() => import('./YardstickSheet'));
const YardstickRows = lazy(() => import('./YardstickRows'));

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
          <Stack.Screen name="Next" component={Next} />
          <Stack.Screen name="Sheet" component={YardstickSheet} />
          <Stack.Screen name="200 rows" component={YardstickRows} />
          <Stack.Screen name="600 rows" component={YardstickRows} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>
  );
}

function Empty() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <>
      <Text testID="usable">{t('components:simpleModal.ok')}</Text>
      {['Next', 'Sheet', '200 rows', '600 rows'].map((name) => (
        <Pressable key={name} role="button" onPress={() => navigation.navigate(name as never)}>
          <Text>{name}</Text>
        </Pressable>
      ))}
    </>
  );
}

/** What each screen has around its own elements. */
const frame = 12;

/** A plain screen. The address says of how many elements. */
function Next() {
  const navigation = useNavigation();
  const count = Math.round((Number(location.hash.slice(1)) - frame) / 2);
  const rows = Array.from({ length: Math.max(0, count) }, (_, place) => String(place));
  return (
    <>
      <Text>Next screen</Text>
      <Pressable role="button" onPress={navigation.goBack}>
        <Text>Back</Text>
      </Pressable>
      {rows.map((row) => (
        <View key={row} style={styles.row}>
          <Text style={styles.text}>{row}</Text>
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 8, paddingHorizontal: 16 },
  text: { fontSize: 6 },
});

registerRootComponent(App);
