import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';

/**
 * The wrapper of an item in a `LongList`. In React Native for the web, `onLayout` measures every parent up to the
 * page, which takes longer than rendering the item. The list only needs the position within the list, and none while
 * another screen covers it.
 */
export function Cell({ onLayout, ...cell }: ViewProps) {
  const view = useRef<View>(null);
  const reportLayout = useEffectEvent((element: HTMLElement) => {
    const { offsetLeft: x, offsetTop: y, offsetWidth: width, offsetHeight: height } = element;
    if (height > 0) onLayout?.({ nativeEvent: { layout: { x, y, width, height } } } as LayoutChangeEvent);
  });

  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const observer = new ResizeObserver(() => reportLayout(element));
    observer.observe(element);
    return () => observer.disconnect();
  }, []);

  return <View ref={view} {...cell} />;
}
