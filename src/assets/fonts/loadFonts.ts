import { loadAsync } from 'expo-font';
import { firstFonts, laterFonts } from './fonts';

/**
 * Resolves once the first screens can draw their typefaces; the others follow by themselves. Where one can't
 * be loaded, the system's own is drawn.
 */
export async function loadFonts(): Promise<void> {
  await loadAsync(firstFonts).catch(() => {});
  loadAsync(laterFonts).catch(() => {});
}
