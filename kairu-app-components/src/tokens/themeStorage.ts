type Write = (key: string, text: string) => unknown;

export let keepText: Write = () => {};

/** Gives the package the storage in which `setTheme` saves a theme. It has none of its own. */
export function keepThemeIn(write: Write) {
  keepText = write;
}
