import { theme } from 'kairu-app-components/theme';
import { type ComponentType, createContext, type ReactNode, use } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Svg from 'react-native-svg';

type Scale = 'primary' | 'secondary';
type Step = 100 | 200 | 300 | 400 | 500;

/** The ten colours in which a brand tints its drawings. */
export type Tints = Record<`${Scale}${Step}`, string>;

export type DrawingProps = Partial<Tints> & {
  width?: number | `${number}%`;
  height?: number | `${number}%`;
  style?: StyleProp<ViewStyle>;
};

export type Drawing = ComponentType<DrawingProps>;

export function tintsOf(colors: Record<Scale, Record<Step, string>>): Tints {
  const { primary, secondary } = colors;
  return {
    primary100: primary[100],
    primary200: primary[200],
    primary300: primary[300],
    primary400: primary[400],
    primary500: primary[500],
    secondary100: secondary[100],
    secondary200: secondary[200],
    secondary300: secondary[300],
    secondary400: secondary[400],
    secondary500: secondary[500],
  };
}

export const baseTints = tintsOf(theme.colors);

const TintsContext = createContext(baseTints);

/** The colours of the drawing that a shape stands in. */
export const useTints = (): Tints => use(TintsContext);

type Length = DrawingProps['width'];

/** A side that isn't given follows the other one, so that nothing is stretched or cut. */
const sideFor = (given: Length, other: Length, own: number, otherOwn: number): Length =>
  given ?? (typeof other === 'number' ? (other * own) / otherOwn : own);

type CanvasProps = {
  /** Width and height of the drawing in its own units, and its size where its user gives none. */
  size: [number, number];
  given: DrawingProps;
  children: (tints: Tints) => ReactNode;
};

/** What every drawing is drawn on: it brings the tints to all shapes. */
export function Canvas({ size: [width, height], given, children }: CanvasProps) {
  const { width: givenWidth, height: givenHeight, style, ...givenTints } = given;
  const tints = { ...baseTints, ...givenTints };
  return (
    <Svg
      viewBox={`0 0 ${width} ${height}`}
      width={sideFor(givenWidth, givenHeight, width, height)}
      height={sideFor(givenHeight, givenWidth, height, width)}
      style={style}
    >
      <TintsContext value={tints}>{children(tints)}</TintsContext>
    </Svg>
  );
}
