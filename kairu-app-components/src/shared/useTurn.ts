import { useEffect, useState, useSyncExternalStore } from 'react';
import { Platform } from 'react-native';

let line: readonly object[] = [];
const followers = new Set<() => void>();

function change(next: readonly object[]) {
  line = next;
  for (const follower of followers) follower();
}

function follow(follower: () => void) {
  followers.add(follower);
  return () => void followers.delete(follower);
}

/**
 * An iPhone shows one modal at a time and drops any other for good, without a word. So there each waits until
 * those before it have gone; the other systems lay one on top of the other.
 */
export function useTurn(isWanted: boolean): boolean {
  const [ticket] = useState(() => ({}));
  const isFirst = useSyncExternalStore(follow, () => line[0] === ticket);
  useEffect(() => {
    if (!isWanted) return;
    change([...line, ticket]);
    return () => change(line.filter((other) => other !== ticket));
  }, [isWanted, ticket]);
  return isFirst || Platform.OS !== 'ios';
}
