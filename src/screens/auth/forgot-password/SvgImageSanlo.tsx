import type { Tints } from 'kairu-app-components/theme';
import { cloneElement, type ReactElement } from 'react';
import type { DrawingProps } from '@/assets/kit/Canvas';

/** The colours of the letter on `VerifyEmail` for the brand "sanlo". Its other drawings have the colours of the theme. */
const tints: Tints = {
  primary100: '#EFEBFD',
  primary200: '#A690F1',
  primary300: '#5E36E6',
  primary400: '#4226A1',
  primary500: '#26165C',
  secondary100: '#B6F2CD',
  secondary200: '#51E088',
  secondary300: '#1AB756',
  secondary400: '#117638',
  secondary500: '#0C5628',
};

export const SvgImageSanlo = ({ svg }: { svg: ReactElement<DrawingProps> }) => cloneElement(svg, tints);
