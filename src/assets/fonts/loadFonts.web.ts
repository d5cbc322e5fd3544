import { Asset } from 'expo-asset';
import { firstFonts, laterFonts } from './fonts';

const plainFaces = ['Roboto', 'Segoe UI', 'Helvetica Neue', 'Liberation Sans', 'Arial']
  .map((name) => `local("${name}")`)
  .join();

/**
 * The browser fetches each typeface when a text first uses it. Until then the earlier of the two rules draws the
 * text in a plain face of the device, where the browser alone would take one with serifs.
 */
function declare(fonts: Record<string, number>) {
  const sheet = document.createElement('style');
  sheet.textContent = Object.entries(fonts)
    .map(
      ([name, file]) =>
        `@font-face{font-family:"${name}";src:${plainFaces}}` +
        `@font-face{font-family:"${name}";src:url("${Asset.fromModule(file).uri}");font-display:swap}`,
    )
    .join('');
  document.head.append(sheet);
}

export async function loadFonts(): Promise<void> {
  declare(firstFonts);
  for (const name of Object.keys(firstFonts)) document.fonts.load(`1em "${name}"`).catch(() => {});
  // No screen of the sign-in uses the others.
  setTimeout(declare, 1000, laterFonts);
}
