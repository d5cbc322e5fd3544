import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { currentAppState, watchAppState } from '@/platform/appState';
import { App } from '../App';

// iOS starts the whole app for a message, and nothing tells it so but the state that it starts in.
const isInBackground = () => Platform.OS === 'ios' && currentAppState() === 'background';

/** The app, unless the system has started it for a message only: then nothing, until the patient opens it. */
export function HeadlessCheck({ isHeadless = false }: { isHeadless?: boolean }) {
  const [isHidden, setIsHidden] = useState(() => isHeadless || isInBackground());

  useEffect(() => {
    if (!isHidden) return;
    const look = () => {
      if (currentAppState() !== 'background') setIsHidden(false);
    };
    look();
    return watchAppState(look);
  }, [isHidden]);

  return isHidden ? null : <App />;
}
