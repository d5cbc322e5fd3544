import { firstFonts, laterFonts } from './fonts';

const plainFaces = ['Roboto', 'Segoe UI', 'Helvetica Neue', 'Liberation Sans', 'Arial']
  .map((name) => `local("${name}")`)
  .join();

/**
 * Adds two faces for each typeface. The browser fetches the second one when a text first uses it. Until it
 * has loaded, the first one shows the text in a plain font of the device. Without it, browsers would choose a
 * font with serifs.
 */
function addFaces(fonts: Record<string, unknown>): FontFace[] {
  // In the browser, the import of a font file is its address.
  return Object.entries(fonts).map(([name, address]) => {
    const face = new FontFace(name, `url("${address}")`, { display: 'swap' });
    document.fonts.add(new FontFace(name, plainFaces)).add(face);
    return face;
  });
}

export async function loadFonts(): Promise<void> {
  // `document.fonts.load(name)` would also search the device's fonts, which is slow. If a typeface can't be loaded, the
  // text stays in the plain font.
  for (const face of addFaces(firstFonts)) face.load().catch(() => {});
  // The sign-in screens don't use the other typefaces, so these are added a second (1000 ms) later.
  setTimeout(addFaces, 1000, laterFonts);
}
