import { sealedStore } from './sealed';
import type { SecureStore } from './types';

export const secureStore: SecureStore = sealedStore;
