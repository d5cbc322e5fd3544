import Svg, { Path } from 'react-native-svg';

/** Drawn here, because an icon font would add a third of a megabyte to the first load. */
const paths = {
  close: 'M6 6l12 12M18 6L6 18',
  'chevron-left': 'M15 6l-6 6 6 6',
  'expand-more': 'M6 9l6 6 6-6',
  'arrow-right': 'M5 12h14M12 5l7 7-7 7',
  search: 'M10.5 4a6.5 6.5 0 1 0 0 13a6.5 6.5 0 0 0 0-13M15.5 15.5L21 21',
  eye: 'M2 12c4-9 16-9 20 0c-4 9-16 9-20 0M12 8.5a3.5 3.5 0 1 0 0 7a3.5 3.5 0 0 0 0-7',
  'eye-off': 'M2 12c4-9 16-9 20 0c-4 9-16 9-20 0M12 8.5a3.5 3.5 0 1 0 0 7a3.5 3.5 0 0 0 0-7M4 20L20 4',
  check: 'M5 12.5l4.5 4.5L19 7',
  'file-text': 'M14 2H5v20h14V7zM14 2v5h5M9 12.5h6M9 16.5h6',
  trash: 'M3 6h18M8 6V3h8v3M6 6l1 15h10l1-15M10 10.5v6.5M14 10.5v6.5',
};

type Props = { name: keyof typeof paths; size: number; color: string };

export const Icon = ({ name, size, color }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
    <Path d={paths[name]} stroke={color} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);
