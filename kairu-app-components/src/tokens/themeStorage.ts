type Write = (key: string, text: string) => unknown;

export let keepText: Write = () => {};

/** Sets the storage in which `setTheme` saves a theme. The package has none of its own. */
export function keepThemeIn(write: Write) {
  keepText = write;
}
