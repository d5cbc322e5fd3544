import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { ScreenLoading } from './ScreenLoading';

const fetchers = new WeakMap<object, () => Promise<unknown>>();

/**
 * A screen whose script is fetched when it is first opened, so that the start of the app pays for the
 * first screen only. One that could not be fetched is fetched again when the patient asks for it.
 */
export function onFirstOpening<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
): ComponentType<Props> {
  let loaded: ComponentType<Props> | undefined;
  const fetchScreen = async () => {
    loaded = (await load()).default;
    return loaded;
  };

  function Opening(props: Props) {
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
  fetchers.set(Opening, fetchScreen);
  return Opening;
}

/** Fetches screens before they are opened. One that can't be had now is fetched again when it is. */
export function prepare<Name extends string>(screens: Record<Name, object>, ...names: NoInfer<Name>[]) {
  for (const name of names) fetchers.get(screens[name])?.().catch(ignore);
}

/**
 * Fetches what the patient is likely to open next, once the screen in front has had its time to load: then no
 * request stands between her tap and the screen.
 */
export function usePrepared<Name extends string>(screens: Record<Name, object>, ...names: NoInfer<Name>[]) {
  const prepareThem = useEffectEvent(() => prepare(screens, ...names));
  useEffect(() => {
    const later = setTimeout(() => prepareThem(), 1000);
    return () => clearTimeout(later);
  }, []);
}

const ignore = () => {};
