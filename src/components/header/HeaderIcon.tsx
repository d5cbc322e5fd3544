import type { ColorValue } from 'react-native';
import { LineIcon } from '@/assets/kit/LineIcon';
import { ThemePalette } from '@/core/brand';

const shapes = {
  back: 'M15 5l-7 7 7 7M8.5 12H20',
  close: 'M6 6l12 12M18 6L6 18',
  menu: 'M4 6.5h16M4 12h16M4 17.5h10',
};

type Props = { icon: keyof typeof shapes; color?: ColorValue; size?: number };

export const HeaderIcon = ({ icon, color = ThemePalette.grayIcon, size }: Props) => (
  <LineIcon d={shapes[icon]} color={color} size={size} />
);
