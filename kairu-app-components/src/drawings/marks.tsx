import Svg, { Path, Text as SvgText } from 'react-native-svg';
import { variables } from '../tokens';

type Colours = { mark: string; name: string };
type Size = { width?: number; height?: number };

/** Marks on a square of 24 × 24. The logos of the brands are in `logos/`. */
const marks = {
  tiravo: 'M3 4h18v5h-6v12H9V9H3z',
  kairu: 'M4 3h5v7l6-7h6l-7 9 7 9h-6l-6-7v7H4z',
  consulta: 'M3 6h11v12H3zM16 10l5-3v10l-5-3z',
  exames: 'M9 2h6v6l5 12H4L9 8z',
  receitas: 'M5 2h14v20l-7-4-7 4z',
  agenda: 'M3 5h18v4H3zM3 11h18v10H3z',
  bem: 'M12 21C1 13 2 4 8 4c2 0 4 2 4 4 0-2 2-4 4-4 6 0 7 9-4 17z',
  casa: 'M12 3l10 9h-3v9H5v-9H2z',
};

export type MarkName = keyof typeof marks;

type WordmarkProps = Size & { name: MarkName; title: string; colours: Colours };

export function Wordmark({ name, title, colours, width, height = 24 }: WordmarkProps) {
  const length = 32 + title.length * 11;
  return (
    <Svg width={width ?? (height * length) / 24} height={height} viewBox={`0 0 ${length} 24`}>
      <Path d={marks[name]} fill={colours.mark} />
      <SvgText x={30} y={18} fontSize={18} fontFamily={variables.nexaHeavy} fill={colours.name}>
        {title}
      </SvgText>
    </Svg>
  );
}
