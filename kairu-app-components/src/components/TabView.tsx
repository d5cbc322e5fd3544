import { type ReactElement, type ReactNode, useEffect, useEffectEvent } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { unseen } from '../shared/unseen';
import { KairuLoader } from './KairuLoader';
import { TabHeader } from './TabHeader';
import { usePager } from './usePager';

export type Tab = {
  /** Title and identity of the tab. */
  name: string;
  icon?: ReactElement;
  /** A small badge behind the name. */
  tag?: string;
  Page: ReactNode;
};

type Props = {
  tabs: Tab[];
  tabHeaderContainer?: StyleProp<ViewStyle>;
  tabPageContainer?: StyleProp<ViewStyle>;
  /** Only the current page and its neighbours exist. */
  lazy?: boolean;
  lazyPlaceholder?: ReactNode;
  initialIndex?: number;
  /** Also told where the view starts. */
  onChangeIndex?: (index: number) => void;
};

export function TabView({
  tabs,
  tabHeaderContainer,
  tabPageContainer,
  lazy = false,
  lazyPlaceholder,
  initialIndex = 0,
  onChangeIndex,
}: Props) {
  const { position, progress, showPage, pager } = usePager(initialIndex);
  const tellIndex = useEffectEvent((index: number) => onChangeIndex?.(index));
  useEffect(() => tellIndex(position), [position]);

  return (
    <View style={styles.view}>
      <TabHeader
        tabs={tabs}
        position={position}
        progress={progress}
        onPressTab={showPage}
        style={tabHeaderContainer}
      />
      <Animated.ScrollView
        {...pager}
        horizontal
        pagingEnabled={!isBrowser}
        bounces={false}
        overScrollMode="never"
        scrollEventThrottle={1}
        showsHorizontalScrollIndicator={false}
        style={[styles.pager, isBrowser && snapping.pager]}
        contentContainerStyle={{ width: `${tabs.length * 100}%` }}
      >
        {tabs.map(({ name, Page }, index) => (
          <TabPage
            key={name}
            index={index}
            isCurrent={index === position}
            progress={progress}
            style={tabPageContainer}
          >
            {!lazy || Math.abs(index - position) <= 1 ? Page : (lazyPlaceholder ?? <Waiting />)}
          </TabPage>
        ))}
      </Animated.ScrollView>
    </View>
  );
}

type TabPageProps = {
  index: number;
  isCurrent: boolean;
  progress: SharedValue<number>;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
};

function TabPage({ index, isCurrent, progress, style, children }: TabPageProps) {
  const sight = useAnimatedStyle(() => unseen(Math.abs(progress.value - index) >= 1));
  return (
    <Animated.View
      role="tabpanel"
      aria-hidden={!isCurrent}
      style={[styles.page, isBrowser && snapping.page, style, sight]}
    >
      {children}
    </Animated.View>
  );
}

const Waiting = () => (
  <View style={styles.waiting}>
    <KairuLoader loading size="lg" />
  </View>
);

const isBrowser = Platform.OS === 'web';

/** The browser's own paging. */
const snapping = {
  pager: { scrollSnapType: 'x mandatory' } as ViewStyle,
  page: { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
};

const styles = StyleSheet.create({
  view: { flex: 1 },
  pager: { flex: 1 },
  page: { flex: 1 },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
