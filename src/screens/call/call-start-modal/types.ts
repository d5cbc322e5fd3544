import type { ReactNode } from 'react';

export type TopLayerProps = { isVisible: boolean; label: string; children: ReactNode };
