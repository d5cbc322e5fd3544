import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';

/** What holds an item of a long list. Phones need nothing of their own for it. */
export const Cell: ((props: ViewProps) => ReactNode) | undefined = undefined;
