// This file is a .tsx, because the bundler would prefer an index.ts to the browser's index.web.tsx.

/** Only browsers need this component. Phones have their own ringtone and notices. */
export const BrowserDevice = () => null;
