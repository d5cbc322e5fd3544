import { type Tints, theme, tintsOf } from 'kairu-app-components/theme';
import { type ComponentType, createContext, type ReactNode, use } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Svg from 'react-native-svg';

export type DrawingProps = Partial<Tints> & {
  width?: number | `${number}%`;
  height?: number | `${number}%`;
  style?: StyleProp<ViewStyle>;
};

export type Drawing = ComponentType<DrawingProps>;

export const baseTints = tintsOf(theme.colors);

const TintsContext = createContext(baseTints);

/** The colours of the drawing that contains the shape. */
export const useTints = (): Tints => use(TintsContext);

type Length = DrawingProps['width'];

/**
 * Width or height of the drawing. If only the other one is given, keeps the proportions, so that nothing is
 * stretched or cut.
 */
const sideFor = (given: Length, other: Length, own: number, otherOwn: number): Length =>
  given ?? (typeof other === 'number' ? (other * own) / otherOwn : own);

type CanvasProps = {
  /** Width and height of the drawing in its own units. Also its size on the screen if the caller gives none. */
  size: [number, number];
  /** The size, style and colours that the caller of the drawing has passed. */
  given: DrawingProps;
  children: (tints: Tints) => ReactNode;
};

/** The frame of every drawing. It passes the colours to all shapes inside. */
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
