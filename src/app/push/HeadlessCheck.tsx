import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { currentAppState, watchAppState } from '@/platform/appState';
import { App } from '../App';

// iOS starts the whole app for a push message. Only the app state shows that.
const isInBackground = () => Platform.OS === 'ios' && currentAppState() === 'background';

/**
 * Renders the app. If the system has started it only to handle a push message, nothing is rendered until the
 * patient opens it.
 */
export function HeadlessCheck({ isHeadless = false }: { isHeadless?: boolean }) {
  const [isHidden, setIsHidden] = useState(() => isHeadless || isInBackground());

  useEffect(() => {
    if (!isHidden) return;
    const update = () => {
      if (currentAppState() !== 'background') setIsHidden(false);
    };
    update();
    return watchAppState(update);
  }, [isHidden]);

  return isHidden ? null : <App />;
}
