import { Asset } from 'expo-asset';
import { firstFonts, laterFonts } from './fonts';

const plainFaces = ['Roboto', 'Segoe UI', 'Helvetica Neue', 'Liberation Sans', 'Arial']
  .map((name) => `local("${name}")`)
  .join();

/**
 * Only declares the typefaces: the browser fetches each when a text first uses it. Until then the earlier of the
 * two rules draws the text in a plain face of the device, where the browser alone would take one with serifs.
 */
export async function loadFonts(): Promise<void> {
  const sheet = document.createElement('style');
  sheet.textContent = Object.entries({ ...firstFonts, ...laterFonts })
    .map(
      ([name, file]) =>
        `@font-face{font-family:"${name}";src:${plainFaces}}` +
        `@font-face{font-family:"${name}";src:url("${Asset.fromModule(file).uri}");font-display:swap}`,
    )
    .join('');
  document.head.append(sheet);
  for (const name of Object.keys(firstFonts)) document.fonts.load(`1em "${name}"`).catch(() => {});
}
