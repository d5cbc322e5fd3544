import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { ScreenLoading } from './ScreenLoading';

/** The function that loads the script of each lazy screen. */
const fetchers = new WeakMap<object, () => Promise<unknown>>();

/**
 * Returns a screen whose script is loaded when the screen first opens, so that the app starts faster. If the script
 * could not be loaded, the patient can retry.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
): ComponentType<Props> {
  let loaded: ComponentType<Props> | undefined;
  const fetchScreen = async () => {
    loaded = (await load()).default;
    return loaded;
  };

  function LazyScreen(props: Props) {
    const [Screen, setScreen] = useState(() => loaded);
    const [hasFailed, setHasFailed] = useState(false);

    useEffect(() => {
      if (Screen || hasFailed) return;
      let isShown = true;
      fetchScreen().then(
        (fetched) => {
          if (isShown) setScreen(() => fetched);
        },
        () => {
          if (isShown) setHasFailed(true);
        },
      );
      return () => {
        isShown = false;
      };
    }, [Screen, hasFailed]);

    if (Screen) return <Screen {...props} />;
    return <ScreenLoading hasFailed={hasFailed} onRetry={() => setHasFailed(false)} />;
  }
  fetchers.set(LazyScreen, fetchScreen);
  return LazyScreen;
}

/**
 * Loads the scripts of screens in advance. Failures are ignored, because the script is loaded again when
 * the screen opens.
 */
export function preload<Name extends string>(screens: Record<Name, object>, ...names: NoInfer<Name>[]) {
  for (const name of names) fetchers.get(screens[name])?.().catch(ignore);
}

/**
 * Loads the scripts of the likely next screens in advance, so that a tap opens them without a request. It starts
 * after 1 s, when the current screen has had time to load.
 */
export function usePreload<Name extends string>(screens: Record<Name, object>, ...names: NoInfer<Name>[]) {
  const preloadThem = useEffectEvent(() => preload(screens, ...names));
  useEffect(() => {
    const later = setTimeout(() => preloadThem(), 1000);
    return () => clearTimeout(later);
  }, []);
}

const ignore = () => {};
