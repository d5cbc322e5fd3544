import { useLayoutEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, Platform, type ScrollView, useWindowDimensions } from 'react-native';
import {
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useReducedMotion,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Pages side by side in a scroll view. `progress` follows the finger: 1.5 is half-way from page 1 to page 2. */
export function usePager(initialIndex: number) {
  const scroller = useRef<ScrollView>(null);
  const window = useWindowDimensions();
  const width = useRef(window.width);
  const isStill = useReducedMotion();
  const progress = useSharedValue(initialIndex);
  const [position, setPosition] = useState(initialIndex);

  const onScroll = useAnimatedScrollHandler(({ contentOffset, layoutMeasurement }) => {
    if (layoutMeasurement.width > 0) progress.value = contentOffset.x / layoutMeasurement.width;
  });

  useAnimatedReaction(
    // Screens with fractional pixels stop a hair before the page.
    () => Math.floor(progress.value + 0.01),
    (page, pageBefore) => {
      if (pageBefore !== null && page !== pageBefore && page >= 0) scheduleOnRN(setPosition, page);
    },
  );

  // Browsers ignore `contentOffset`.
  useLayoutEffect(() => {
    if (Platform.OS !== 'web' || initialIndex === 0) return;
    const element = scroller.current?.getScrollableNode() as HTMLElement | undefined;
    if (element) element.scrollLeft = initialIndex * element.clientWidth;
  }, [initialIndex]);

  function showPage(index: number, animated = !isStill) {
    scroller.current?.scrollTo({ x: index * width.current, animated });
  }

  function onLayout(event: LayoutChangeEvent) {
    const isResized = event.nativeEvent.layout.width !== width.current;
    width.current = event.nativeEvent.layout.width;
    if (isResized) showPage(position, false);
  }

  const contentOffset = { x: initialIndex * window.width, y: 0 };
  return { position, progress, showPage, pager: { ref: scroller, contentOffset, onScroll, onLayout } };
}
