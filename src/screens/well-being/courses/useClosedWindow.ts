import { useEffect, useEffectEvent, useRef } from 'react';
import { currentAppState, watchAppState } from '@/platform/appState';
import type { Video } from '@/platform/video/types';

/** If the app comes back within this time (ms), the patient has enlarged the small window, not closed it. */
const enlargingMs = 1000;

/** Pauses the video when the patient closes the small window. The player closes when they come back to the app. */
export function useClosedWindow(isSmall: boolean, video: Pick<Video, 'play' | 'pause'>, close: () => void) {
  const wasSmall = useRef(false);
  const leftAt = useRef<number>(undefined);

  const handleSizeChange = useEffectEvent(() => {
    if (wasSmall.current && !isSmall && currentAppState() !== 'active') {
      // Enlarging the window looks the same at this moment. `handleReturn` finds out which of the two it was.
      leftAt.current = Date.now();
      video.pause();
    }
    wasSmall.current = isSmall;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the effect has to run each time `isSmall` changes.
  useEffect(handleSizeChange, [isSmall]);

  const handleReturn = useEffectEvent(() => {
    if (leftAt.current === undefined) return;
    const isClosed = Date.now() - leftAt.current > enlargingMs;
    leftAt.current = undefined;
    if (isClosed) close();
    else video.play();
  });
  useEffect(() => watchAppState((state) => state === 'active' && handleReturn()), []);
}
