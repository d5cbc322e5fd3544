import { createContext } from 'react';

/**
 * True inside a page or sheet whose form is being sent. Its fields and controls then ignore keyboards and screen readers,
 * too, because changes would be lost.
 */
export const IsSendingContext = createContext(false);
