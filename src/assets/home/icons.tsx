/*
 * Looks up a path by name and leaves the drawing to LineIcon, which sets the field of 24 by 24 and
 * the round line ends.
 */
import type { ColorValue } from 'react-native';
import { LineIcon } from '@/assets/kit/LineIcon';

/**
 * The tab paths are the same as those in TabIcon.tsx, so a new look for a tab has to be entered in
 * both. A tiny stroke such as `v.1` becomes a round dot as wide as the line, as in the mark of
 * `info`.
 */
const shapes = {
  // The tabs.
  start: 'M3.5 11.5L12 4l8.5 7.5M6 9.5V20h4.5v-5.5h3V20H18V9.5',
  appointments:
    'M5 5.5h14a1.5 1.5 0 0 1 1.5 1.5v12a1.5 1.5 0 0 1-1.5 1.5H5A1.5 1.5 0 0 1 3.5 19V7A1.5 1.5 0 0 1 5 5.5zM3.5 10.5h17M8 3.5v4M16 3.5v4M9 15.5l2.2 2.2 4-4',
  plus: 'M12 20C5 15.8 2.8 12.3 3.2 9 3.7 5 8.9 3.5 12 7.7 15.1 3.5 20.3 5 20.8 9c.4 3.3-1.8 6.8-8.8 11zM12 10.5v5M9.5 13h5',
  support:
    'M4.5 15.5v-3a7.5 7.5 0 0 1 15 0v3M4.5 13.5H7v5H6a1.5 1.5 0 0 1-1.5-1.5zM19.5 13.5H17v5h1a1.5 1.5 0 0 0 1.5-1.5zM19.5 17c0 2.5-2.5 3.5-6 3.5',

  paperclip:
    'M20 11.5l-8.2 8.2a5.2 5.2 0 0 1-7.4-7.4L13 3.7a3.5 3.5 0 0 1 5 5l-8.5 8.5a1.7 1.7 0 0 1-2.5-2.5l7.8-7.7',
  card: 'M4 5h16a1 1 0 0 1 1 1v12a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1V6a1 1 0 0 1 1-1zM8.5 12.5a2 2 0 1 0 0-4 2 2 0 0 0 0 4zM5.5 16c.5-2 5.5-2 6 0M15 9.5h3M15 13.5h3',
  info: 'M12 21a9 9 0 1 0 0-18 9 9 0 0 0 0 18zM12 11v5.5M12 7.5v.1',
  help: 'M12 21a9 9 0 1 0 0-18 9 9 0 0 0 0 18zM9.5 9.5c0-3.5 5-3.3 5 0 0 2-2.5 2-2.5 4M12 16.8v.1',
  close: 'M6 6l12 12M18 6L6 18',
  search: 'M10.5 17a6.5 6.5 0 1 0 0-13 6.5 6.5 0 0 0 0 13zM15.5 15.5L20 20',
  chosen: 'M10 11a3.5 3.5 0 1 0 0-7 3.5 3.5 0 0 0 0 7zM3 20c0-8 12-8 13.5-2M15.5 10l2 2 4-4',
};

/**
 * Without `size`, undefined is passed on and LineIcon falls back to 24.
 */
type Props = { shape: keyof typeof shapes; color: ColorValue; size?: number };

/**
 * The lines are 1.8 wide, thinner than the 2 that LineIcon uses by default.
 */
export const HomeIcon = ({ shape, color, size }: Props) => (
  <LineIcon d={shapes[shape]} color={color} size={size} strokeWidth={1.8} />
);
