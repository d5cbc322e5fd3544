import { useReducedMotion, watchTaps } from 'kairu-app-components/shared';
import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

/** Delay (ms) between a tap on a button and the next page, so that the patient reads the tip. */
const stepDelay = { next: 2000, previous: 1000 };

/**
 * Moves through pages as wide as the carousel, by buttons or by swiping. `onEnd` is called when the patient continues
 * from the last page.
 */
export function useCarousel(count: number, onEnd: () => void) {
  const pages = useRef<ScrollView>(null);
  const isMotionReduced = useReducedMotion();
  const [width, setWidth] = useState(0);
  const [index, setIndex] = useState(0);
  const [isBusy, setIsBusy] = useState(false);
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => {
    const pending = timers.current;
    return () => pending.forEach(clearTimeout);
  }, []);

  const runAfter = (time: number, act: () => void) => timers.current.add(setTimeout(act, time));
  const show = (page: number) => pages.current?.scrollTo({ x: page * width, animated: !isMotionReduced });

  function showNext() {
    const hasGoneOn = watchTaps();
    setIsBusy(true);
    runAfter(stepDelay.next, () => {
      setIsBusy(false);
      if (index < count - 1) show(index + 1);
      // The patient may be choosing a reason to cancel by now, in a sheet that would close together with the screen.
      else if (!hasGoneOn()) onEnd();
    });
  }

  const showPrevious = () => runAfter(stepDelay.previous, () => show(index - 1));

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (width > 0) setIndex(Math.round(nativeEvent.contentOffset.x / width));
  };

  return { pages, width, setWidth, index, isBusy, showNext, showPrevious, onScroll };
}
