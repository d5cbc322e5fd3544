import 'i18next';
import type { TextKey } from '@/locales/types';

declare module 'i18next' {
  interface CustomTypeOptions {
    // One flat record of full keys, so that a key without its namespace does not compile.
    defaultNS: 'texts';
    resources: { texts: Record<TextKey, string> };
  }
}
