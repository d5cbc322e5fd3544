import { createContext } from 'react';

/** True inside a page or sheet whose form is being sent. Its fields ignore the keyboard, because changes would be lost. */
export const IsSendingContext = createContext(false);
