import { useEffect, useEffectEvent, useRef } from 'react';
import { currentAppState, watchAppState } from '@/platform/appState';
import type { Video } from '@/platform/video/types';

/** A small window that was made large again brings the app back at once. */
const enlargingMs = 1000;

/** The patient may close the small window: then the video stops, and is gone when she comes back. */
export function useClosedWindow(isSmall: boolean, video: Pick<Video, 'play' | 'pause'>, close: () => void) {
  const wasSmall = useRef(false);
  const gone = useRef<number>(undefined);

  const follow = useEffectEvent(() => {
    if (wasSmall.current && !isSmall && currentAppState() !== 'active') {
      gone.current = Date.now();
      video.pause();
    }
    wasSmall.current = isSmall;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change is followed.
  useEffect(follow, [isSmall]);

  const comeBack = useEffectEvent(() => {
    if (gone.current === undefined) return;
    const isClosed = Date.now() - gone.current > enlargingMs;
    gone.current = undefined;
    if (isClosed) close();
    else video.play();
  });
  useEffect(() => watchAppState((state) => state === 'active' && comeBack()), []);
}
