import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { sheetClosingMs } from './Sheet';

/** Runs a function after a sheet has closed, unless the patient has left the screen or a call has covered it. */
export function useAfterSheet() {
  const navigation = useNavigation();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return (next: () => void) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => navigation.isFocused() && next(), sheetClosingMs);
  };
}
