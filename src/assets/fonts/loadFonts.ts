import { loadAsync } from 'expo-font';
import { firstFonts, laterFonts } from './fonts';

/**
 * Resolves once the typefaces of the first screens are loaded. The others load in the background. If one cannot be
 * loaded, the system's own typeface is shown.
 */
export async function loadFonts(): Promise<void> {
  await loadAsync(firstFonts).catch(() => {});
  loadAsync(laterFonts).catch(() => {});
}
