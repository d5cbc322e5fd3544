import type { Announcer } from './types';

export const { announce }: Announcer = { announce: () => {} };
