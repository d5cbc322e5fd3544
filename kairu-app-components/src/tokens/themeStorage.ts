type Write = (key: string, text: string) => unknown;

export let keepText: Write = () => {};

/** The package has no storage of its own: the host app lends it one, in which a theme outlives the run. */
export function keepThemeIn(write: Write) {
  keepText = write;
}
