import type { ReactNode } from 'react';
import { Path } from 'react-native-svg';
import { Canvas, type DrawingProps } from '@/assets/kit/Canvas';

type LogoColours = { first: string; second: string; accent: string; name: string; line: string };

export type LogoArt = {
  width: number;
  colours: LogoColours;
  mark: (colours: LogoColours) => ReactNode;
  /** The brand's name and the small word below it, as outlines: a logo never waits for a font. */
  name: string;
  line: { portuguese: string; other: string };
};

const white: LogoColours = { first: '#fff', second: '#ffffffb8', accent: '#fff', name: '#fff', line: '#fff' };

type LogoProps = DrawingProps & { art: LogoArt; isPortuguese: boolean; isWhite?: boolean };

/** A logo keeps its own colours: it is handed those of the theme, like any drawing, and uses none. */
export function Logo({ art, isPortuguese, isWhite = false, ...given }: LogoProps) {
  const colours = isWhite ? white : art.colours;
  return (
    <Canvas size={[art.width, 44]} given={given}>
      {() => (
        <>
          {art.mark(colours)}
          <Path d={art.name} fill={colours.name} />
          <Path d={isPortuguese ? art.line.portuguese : art.line.other} fill={colours.line} />
        </>
      )}
    </Canvas>
  );
}
