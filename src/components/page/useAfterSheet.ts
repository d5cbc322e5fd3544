import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { leavingMs } from './Sheet';

/** Goes on once a sheet has closed. Whoever has left the screen by then, or was called away, is not led on. */
export function useAfterSheet() {
  const navigation = useNavigation();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return (goOn: () => void) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => navigation.isFocused() && goOn(), leavingMs);
  };
}
