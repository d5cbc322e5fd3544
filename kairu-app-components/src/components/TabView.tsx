import { type ReactElement, type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { Animated, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { unseen } from '../shared/unseen';
import { KairuLoader } from './KairuLoader';
import { TabHeader } from './TabHeader';
import { usePager } from './usePager';

export type Tab = {
  /** Title and key of the tab. */
  name: string;
  icon?: ReactElement;
  /** A small badge after the name. */
  tag?: string;
  Page: ReactNode;
};

type Props = {
  tabs: Tab[];
  tabHeaderContainer?: StyleProp<ViewStyle>;
  tabPageContainer?: StyleProp<ViewStyle>;
  /** Renders only the current page and its neighbours. */
  lazy?: boolean;
  lazyPlaceholder?: ReactNode;
  initialIndex?: number;
  /** Also called on mount, with the first index. */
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
  const { position, isVisible, progress, showPage, pager } = usePager(initialIndex);
  const reportIndex = useEffectEvent((index: number) => onChangeIndex?.(index));
  useEffect(() => reportIndex(position), [position]);

  // The selected tab stays selected when another one appears beside it.
  const chosen = useRef(tabs[initialIndex]?.name);
  const names = tabs.map(({ name }) => name).join();
  const keepChosen = useEffectEvent(() => {
    const index = tabs.findIndex(({ name }) => name === chosen.current);
    if (index >= 0 && index !== position) showPage(index, false);
  });
  const remember = useEffectEvent((index: number) => {
    chosen.current = tabs[index]?.name;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: `names` only triggers the effect, because a new tab can move the selected one.
  useLayoutEffect(() => keepChosen(), [names]);
  useEffect(() => remember(position), [position]);

  function open(index: number) {
    // Remember the tab at once: another one may appear while the pages still scroll.
    chosen.current = tabs[index]?.name;
    showPage(index);
  }

  return (
    <View style={styles.view}>
      <TabHeader
        tabs={tabs}
        position={position}
        progress={progress}
        onPressTab={open}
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
          <View
            key={name}
            role="tabpanel"
            aria-hidden={index !== position}
            style={[styles.page, isBrowser && snapping.page, tabPageContainer, unseen(!isVisible(index))]}
          >
            {!lazy || Math.abs(index - position) <= 1 ? Page : (lazyPlaceholder ?? <Waiting />)}
          </View>
        ))}
      </Animated.ScrollView>
    </View>
  );
}

const Waiting = () => (
  <View style={styles.waiting}>
    <KairuLoader loading size="lg" />
  </View>
);

const isBrowser = Platform.OS === 'web';

/** Browsers do the paging with CSS scroll snap. */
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
