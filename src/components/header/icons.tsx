import Svg, { Path } from 'react-native-svg';
import type { DrawingProps } from '@/assets/kit/Canvas';
import { ThemePalette } from '@/core/brand';

const shapes = { back: 'M15 5l-7 7 7 7M8.5 12H20', close: 'M6 6l12 12M18 6L6 18' };

export type StartIcon = keyof typeof shapes;

export const StartIconDrawing = ({ icon }: { icon: StartIcon }) => (
  <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
    <Path
      d={shapes[icon]}
      stroke={ThemePalette.grayIcon}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

export const TriageMenu = ({ primary300 }: DrawingProps) => (
  <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
    <Path d="M4 6.5h16M4 12h16M4 17.5h10" stroke={primary300} strokeWidth={2} strokeLinecap="round" />
  </Svg>
);
