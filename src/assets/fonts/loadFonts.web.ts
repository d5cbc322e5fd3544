import { Asset } from 'expo-asset';
import { firstFonts, laterFonts } from './fonts';

const plainFaces = ['Roboto', 'Segoe UI', 'Helvetica Neue', 'Liberation Sans', 'Arial']
  .map((name) => `local("${name}")`)
  .join();

/**
 * The browser fetches each typeface when a text first uses it. Until then the earlier of the two faces draws the
 * text as a plain one of the device, where the browser alone would take one with serifs.
 */
function declare(fonts: Record<string, number>): FontFace[] {
  return Object.entries(fonts).map(([name, file]) => {
    const face = new FontFace(name, `url("${Asset.fromModule(file).uri}")`, { display: 'swap' });
    document.fonts.add(new FontFace(name, plainFaces)).add(face);
    return face;
  });
}

export async function loadFonts(): Promise<void> {
  // Each by itself: asked for by its name, the plain face would be looked up too, which takes longer than all else.
  for (const face of declare(firstFonts)) face.load().catch(() => {});
  // No screen of the sign-in uses the others.
  setTimeout(declare, 1000, laterFonts);
}
