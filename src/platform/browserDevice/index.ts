/** A phone has a ringtone and notices of its own. */
export const BrowserDevice = () => null;
