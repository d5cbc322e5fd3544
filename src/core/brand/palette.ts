/*
 * Collects colours and font names in one flat, constant object. The entries primary100 to
 * primary500 and secondary100 to secondary500 come from the scales chosen below, once, when the
 * module loads; primaryOpacity1 stands among them but is a fixed colour. Some names share a value
 * without being linked: darkSkyBlue and niceBlue are both #1075a0, and changing one leaves the
 * other as it is.
 */
import { theme } from 'kairu-app-components/theme';
import { environment } from '@/core/environment';
import { brandColors } from './brandColors';

/**
 * Only orquilo swaps the two scales; the other brands keep those of the base theme. For orquilo,
 * primary300 is therefore #A04FC9 and secondary300 is #1900AF, while theme.kairuprimary300
 * bypasses this choice and stays #1900AF. Both sources need the steps 100 to 500, as each step is
 * read by name below.
 */
const { primary, secondary } = environment.brand === 'orquilo' ? brandColors : theme.colors;

/** Colours and fonts by name, for code that does not use the theme. */
export const ThemePalette = {
  defaultWhite: '#fff',
  defaultWhiteOpacity: 'rgba(255, 255, 255, .5)',
  defaultBlack: '#000',
  modalOverlay: 'rgba(0, 0, 0, .5)',

  orquiloPrimaryBase: '#A157A8',
  orquiloSecundaryBase: '#EDDAF5',
  orquiloPrimaryDarkColor: '#6B2474',
  orquiloPurple: '#2E1156',

  darkSkyBlueToNiceBlue: '#3cb4e7',
  darkSkyBlueToDefaultWhite: '#3cb4e7',
  darkSkyBlueToPaleTealTwo: '#3cb4e7',
  darkSkyBlueToBlueGray: '#3cb4e7',
  darkSkyBlueToWarmGrey: '#3cb4e7',
  niceBlueToDarkSkyBlueTwo: '#3cb4e7',
  lightSkyBlueTwoToPaleTealTwo: '#76cff4',
  niceBlueToPaleTealTwo: '#1075a0',
  niceBlueToDarkSkyBlue: '#1075a0',

  // All except the two lightest are dark enough for text on white.
  darkSkyBlue: '#1075a0',
  niceBlue: '#1075a0',
  redPink: '#BD0700',
  greyish: '#6F6F7D',
  warmGrey: '#6F6F7D',
  warmGreyTwo: '#6F6F7D',
  greyishBrown: '#42424F',
  lightGray: '#E6E6F0',
  purple100: '#EEEBFF',

  primary100: primary[100],
  primary200: primary[200],
  primary300: primary[300],
  primary400: primary[400],
  primary500: primary[500],
  primaryOpacity1: '#A157A8',

  secondary100: secondary[100],
  secondary200: secondary[200],
  secondary300: secondary[300],
  secondary400: secondary[400],
  secondary500: secondary[500],

  neutral100: '#E6E6F0',
  neutral200: '#9292A9',
  neutral300: '#555567',
  neutral400: '#42424F',
  neutral500: '#27272E',

  success100: '#ECFFEB',
  success200: '#CBFFC8',
  success300: '#098500',
  success400: '#076600',
  success500: '#055200',

  danger100: '#FFE6E5',
  danger200: '#FFCAC9',
  danger300: '#BD0700',
  danger400: '#9E0500',
  danger500: '#3D0201',

  warning100: '#FFFAE4',
  warning200: '#FFF5C5',
  warning300: '#BD9C00',
  warning400: '#695700',
  warning500: '#3D3300',

  info100: '#E3FCFF',
  info200: '#C3FFFF',
  info300: '#00CDE6',
  info400: '#005A66',
  info500: '#00343B',

  backgroundDefault: '#fff',
  backgroundSecondary: '#FCF6F7',
  backgroundDisabled: '#E6E6F0',
  fontDisabled: '#BDBCBC',
  grayIcon: '#9292A9',

  /** The colour of the base theme, for every brand. */
  theme: { kairuprimary300: theme.colors.primary[300] },

  nunitoRegular: 'Nunito-Regular',
  nunitoSemiBold: 'Nunito-SemiBold',
  nunitoBold: 'Nunito-Bold',
  nunitoBlack: 'Nunito-Black',
  // These two fonts are one step heavier than their names say.
  nexaSemiBold: 'NexaText-Bold',
  nexaBold: 'NexaText-ExtraBold',
  nexaRegular: 'NexaText-Regular',
  nexaBlack: 'NexaText-Black',
  latoRegular: 'Lato-Regular',
  latoBold: 'Lato-Bold',
  latoBlack: 'Lato-Black',
} as const;
