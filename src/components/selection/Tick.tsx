import { Path } from 'react-native-svg';
import { Canvas, type DrawingProps } from '@/assets/kit/Canvas';

/** White, so it is only visible on a filled square. */
export const Tick = (props: DrawingProps) => (
  <Canvas size={[8, 8]} given={props}>
    {() => (
      <Path
        d="M1 4.2l2 2 4-4.4"
        fill="none"
        stroke="#fff"
        strokeWidth={1.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    )}
  </Canvas>
);
