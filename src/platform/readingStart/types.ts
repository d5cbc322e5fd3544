import type { RefObject } from 'react';
import type { Text } from 'react-native';

export type ReadingStart = {
  /**
   * Moves the focus of a browser to the heading of a new screen or step, unless the patient has already moved it.
   * Without the focus there, screen readers would say nothing. Phones move their screen readers by themselves.
   */
  useReadingStart(heading: RefObject<Text | null>, isInFront: boolean): void;
};
