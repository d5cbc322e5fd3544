import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';

/** The wrapper of an item in a `LongList`. Phones use the default one. Browsers need their own (`Cell.web.tsx`). */
export const Cell: ((props: ViewProps) => ReactNode) | undefined = undefined;
