// A file of the other ending would be found before the browser's.
/** A phone has a ringtone and notices of its own. */
export const BrowserDevice = () => null;
