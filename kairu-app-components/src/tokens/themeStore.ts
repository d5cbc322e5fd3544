import { colors, type Palette } from './colors';
import { saveText } from './themeStorage';
import { type Variables, variables } from './variables';

type StoredTheme = { colors?: Palette };

let storedTheme: StoredTheme = { colors };
let storedVariables = variables;

/** Sets the colours and fonts of the package's components. They apply from the next render on. */
export function setTheme(theme: StoredTheme, newVariables: Variables) {
  const themeText = JSON.stringify(theme);
  const variablesText = JSON.stringify(newVariables);
  storedTheme = JSON.parse(themeText);
  storedVariables = JSON.parse(variablesText);
  saveText('@globalTheme', themeText);
  saveText('@globalVariables', variablesText);
}

export const getTheme = () => storedTheme;
export const getVariables = () => storedVariables;

/** Named like a hook, so that the React compiler calls it in every render instead of caching the first result. */
export const usePalette = (): Palette => getTheme().colors ?? colors;
