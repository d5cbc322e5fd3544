import { Path } from 'react-native-svg';
import { Canvas, type DrawingProps } from '@/assets/kit/Canvas';

const shapes = {
  padlock: 'M7 11V8a5 5 0 0 1 10 0v3M5 11h14v10H5zM12 15v2',
  people:
    'M9 11a4 4 0 1 0 0-8 4 4 0 0 0 0 8zM2 21c0-9 14-9 14 0M16 3.5a4 4 0 0 1 0 7M18.5 14.5c2 1 3.500 3 3.500 6.500',
};

type Props = DrawingProps & { shape: keyof typeof shapes };

export const MenuDrawing = ({ shape, ...props }: Props) => (
  <Canvas size={[24, 24]} given={props}>
    {({ primary300 }) => (
      <Path
        d={shapes[shape]}
        stroke={primary300}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    )}
  </Canvas>
);
