import { firstFonts, laterFonts } from './fonts';

const plainFaces = ['Roboto', 'Segoe UI', 'Helvetica Neue', 'Liberation Sans', 'Arial']
  .map((name) => `local("${name}")`)
  .join();

/**
 * The browser fetches each typeface when a text first uses it. Until it is there, the first of the two faces shows
 * the text in a plain font of the device; browsers would choose one with serifs.
 */
function declare(fonts: Record<string, unknown>): FontFace[] {
  // In the browser the module of a file is its address.
  return Object.entries(fonts).map(([name, address]) => {
    const face = new FontFace(name, `url("${address}")`, { display: 'swap' });
    document.fonts.add(new FontFace(name, plainFaces)).add(face);
    return face;
  });
}

export async function loadFonts(): Promise<void> {
  // Not `document.fonts.load(name)`, which would also look up the device's fonts, and that is slow.
  for (const face of declare(firstFonts)) face.load().catch(() => {});
  // No screen of the sign-in uses the others.
  setTimeout(declare, 1000, laterFonts);
}
