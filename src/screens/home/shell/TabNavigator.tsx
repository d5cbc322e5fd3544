import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type ParamListBase,
  TabActions,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

export type TabBarProps = { current: string; onOpen: (name: string) => void };

type Props = DefaultNavigatorOptions<
  ParamListBase,
  undefined,
  TabNavigationState<ParamListBase>,
  object,
  EventMapBase,
  unknown
> &
  TabRouterOptions & { tabBar: (props: TabBarProps) => ReactElement };

/** Only the current tab is mounted. Each visit starts its screen afresh, and hidden tabs cost nothing. */
function TabNavigator({ tabBar, ...options }: Props) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(TabRouter, options);
  const { key, name } = state.routes[state.index] as (typeof state.routes)[number];

  return render(
    <View style={styles.fill}>
      <View key={key} style={styles.fill}>
        {descriptors[key]?.render()}
      </View>
      {tabBar({ current: name, onOpen: (tab) => navigation.dispatch(TabActions.jumpTo(tab)) })}
    </View>,
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

export const Tabs = createNavigatorFactory(TabNavigator)();
