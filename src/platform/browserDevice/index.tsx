// This file ends in .tsx because the bundler would find an index.ts before the browser's index.web.tsx.

/** Only browsers need it: a phone has a ringtone and notices of its own. */
export const BrowserDevice = () => null;
