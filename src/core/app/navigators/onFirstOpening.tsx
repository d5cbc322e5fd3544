import { type ComponentType, useEffect, useState } from 'react';
import { ScreenLoading } from './ScreenLoading';

/**
 * A screen whose script is fetched when it is first opened, so that the start of the app pays for the
 * first screen only. One that could not be fetched is fetched again when the patient asks for it.
 */
export function onFirstOpening<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
): ComponentType<Props> {
  let loaded: ComponentType<Props> | undefined;

  return function Opening(props: Props) {
    const [Screen, setScreen] = useState(() => loaded);
    const [hasFailed, setHasFailed] = useState(false);

    useEffect(() => {
      if (Screen || hasFailed) return;
      let isShown = true;
      load().then(
        (module) => {
          loaded = module.default;
          if (isShown) setScreen(() => module.default);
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
  };
}
