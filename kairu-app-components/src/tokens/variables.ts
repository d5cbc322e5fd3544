import { colors } from './colors';

type Group = 'primary' | 'secondary' | 'neutral' | 'success' | 'danger' | 'warning' | 'info';
type Step = 100 | 200 | 300 | 400 | 500;

const groups = ['primary', 'secondary', 'neutral', 'success', 'danger', 'warning', 'info'] as const;
const steps = [500, 400, 300, 200, 100] as const;

/** `primary500`, `primary400` ... `info100` */
const flatPalette = Object.fromEntries(
  groups.flatMap((group) => steps.map((step) => [`${group}${step}`, colors[group][step]])),
) as Record<`${Group}${Step}`, string>;

export const variables = {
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
  ...flatPalette,
  primaryOpacity1: colors.primary.Opacity1,
  backgroundMain: '#FAFAFC',
  backgroundDefault: '#FFF',
  backgroundSecondary: '#FCF6F7',
  backgroundDisabled: '#E6E6F0',
  fontDisabled: colors.neutral[200],
  grayIcon: '#9292A9',
  title: '#2D2F34',
  description: '#707683',
  theme: { kairuprimary300: colors.primary[300] },
  nexaRegular: 'NexaText-Regular',
  nexaBold: 'NexaText-Bold',
  nexaExtraBold: 'NexaText-ExtraBold',
  nexaHeavy: 'NexaText-Heavy',
  latoRegular: 'Lato-Regular',
  latoBold: 'Lato-Bold',
  latoBlack: 'Lato-Black',
};

export type Variables = typeof variables;
