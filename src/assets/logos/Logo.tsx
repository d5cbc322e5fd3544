import type { LogoArt, LogoColours } from 'kairu-app-components/logos';
import { Path } from 'react-native-svg';
import { Canvas, type DrawingProps } from '@/assets/kit/Canvas';

const white: LogoColours = { first: '#fff', second: '#ffffffb8', accent: '#fff', name: '#fff', line: '#fff' };

type LogoProps = DrawingProps & { art: LogoArt; isPortuguese: boolean; isWhite?: boolean };

/** A logo keeps its own colours. The theme's colours are passed to it as to any drawing, but it ignores them. */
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
