type Write = (key: string, text: string) => unknown;

export let saveText: Write = () => {};

/** Sets the storage in which `setTheme` saves a theme. The package has none of its own. */
export function saveThemeWith(write: Write) {
  saveText = write;
}
