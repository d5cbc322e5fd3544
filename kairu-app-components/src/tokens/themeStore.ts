import { colors, type Palette } from './colors';
import { type Variables, variables } from './variables';

type StoredTheme = { colors?: Palette };
type Storage = { setItem: (key: string, text: string) => unknown };

let storage: Storage | undefined;
let storedTheme: StoredTheme = { colors };
let storedVariables = variables;

/** The package has no storage of its own: the host app lends it one, in which a theme outlives the run. */
export function keepThemeIn(hostStorage: Storage) {
  storage = hostStorage;
}

/** Gives the package's components other colours and fonts, from their next drawing on. */
export function setTheme(theme: StoredTheme, newVariables: Variables) {
  const themeText = JSON.stringify(theme);
  const variablesText = JSON.stringify(newVariables);
  storedTheme = JSON.parse(themeText);
  storedVariables = JSON.parse(variablesText);
  storage?.setItem('@globalTheme', themeText);
  storage?.setItem('@globalVariables', variablesText);
}

export const getTheme = () => storedTheme;
export const getVariables = () => storedVariables;

/** A hook in name, so that the compiler doesn't keep the answer of the first drawing. */
export const usePalette = (): Palette => getTheme().colors ?? colors;
