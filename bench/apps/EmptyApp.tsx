import '@/core/i18n';
import { NavigationContainer, StackActions, useNavigation } from '@react-navigation/native';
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

/**
 * The bench compares the times of the real app with those of this one. It has only the parts that every version needs:
 * the navigator, the store with its saved state, the texts.
 */
function App() {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => void persistor.restored.then(() => setIsReady(true)), []);
  if (!isReady) return null;
  return (
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Empty" component={Empty} />
          <Stack.Screen name="Next" component={Plain} />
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

/** How many elements a plain screen has besides its rows, each of which has two. */
const elementsAround = 12;

/** A plain screen on top of the previous ones. The hash of the address sets its number of elements. */
function Plain() {
  const navigation = useNavigation();
  const [{ place, rows }] = useState(() => {
    const count = Math.round((Number(location.hash.slice(1)) - elementsAround) / 2);
    return {
      place: navigation.getState()?.index,
      rows: Array.from({ length: Math.max(0, count) }, (_, row) => String(row)),
    };
  });
  return (
    <>
      <Text>{`Plain screen ${place}`}</Text>
      <Pressable role="button" onPress={() => navigation.dispatch(StackActions.push('Next'))}>
        <Text>Next</Text>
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
