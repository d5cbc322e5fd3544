import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/**
 * A value from the store, as it was when this screen was last on top. The next screen may clear that part of the store
 * while this screen is still closing.
 */
export function useWhileInFront<T extends string | number | undefined>(value: T): T {
  const isInFront = useIsFocused();
  const [kept, setKept] = useState(value);
  if (isInFront && kept !== value) setKept(value);
  return isInFront ? value : kept;
}
