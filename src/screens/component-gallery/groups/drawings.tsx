/*
 * Provides the sample heart that other gallery groups use as an icon, and shows vector images and
 * logos. The logo examples are generated from the lists of names below, so a new variant needs
 * only a new entry there.
 */
import { KairuLogo, KairuSvgImage } from 'kairu-app-components';
import Svg, { Path } from 'react-native-svg';
import type { Group } from '../types';

/**
 * The first colour present wins, in the order tint, fill, secondary300; with none of them the
 * heart is grey. Given both fill and secondary300, it uses fill.
 */
type HeartProps = { tint?: string; fill?: string; secondary300?: string };

/** A sample drawing. Like the app's drawings, it accepts its colour under several prop names. */
export const Heart = ({ tint, fill, secondary300 }: HeartProps) => (
  <Svg width={20} height={20} viewBox="0 0 24 24">
    <Path
      d="M12 21C1 13 2 4 8 4c2 0 4 2 4 4 0-2 2-4 4-4 6 0 7 9-4 17z"
      fill={tint ?? fill ?? secondary300 ?? '#9292A9'}
    />
  </Svg>
);

export const vectorImages: Group = {
  name: 'KairuSvgImage',
  about: 'Shows a drawing in the colours of the theme, in one colour, or in its own colours.',
  examples: [
    { state: 'colours of the theme', sample: <KairuSvgImage svg={<Heart />} /> },
    { state: 'color', sample: <KairuSvgImage svg={<Heart />} color="#098500" /> },
    { state: 'avoidWhitelabel', sample: <KairuSvgImage svg={<Heart />} avoidWhitelabel /> },
  ],
};

const companies = ['velmora', 'orquilo', 'tiravo'] as const;
const products = ['consulta', 'exames', 'receitas', 'agenda', 'bem', 'casa'] as const;
const iconThemes = ['primary', 'purple', 'default', 'white', 'black'] as const;
const themes = ['primary', 'fullDark', 'white', 'fullWhite'] as const;

/**
 * Marks the light logos, which need a dark background to be seen. It takes any string so that both
 * theme lists can share it: "white" gives true, "black" and "fullDark" give false.
 */
const isOnDark = (theme: string) => theme === 'white' || theme === 'fullWhite';

/**
 * Pairs each of the 3 companies with each of the 4 themes, then adds 5 icons, the corporate logo
 * and 6 products: 24 examples in all.
 */
export const logos: Group = {
  name: 'KairuLogo',
  about: 'The logos of companies and products.',
  examples: [
    ...companies.flatMap((company) =>
      themes.map((theme) => ({
        state: `${company} ${theme}`,
        isOnDark: isOnDark(theme),
        sample: <KairuLogo logoCompany={company} logoTheme={theme} height={24} />,
      })),
    ),
    ...iconThemes.map((theme) => ({
      state: `iconOnly ${theme}`,
      isOnDark: isOnDark(theme),
      sample: <KairuLogo type="iconOnly" iconOnlyTheme={theme} height={24} />,
    })),
    { state: 'corporate', sample: <KairuLogo type="corporate" height={24} /> },
    ...products.map((product) => ({
      state: `product ${product}`,
      sample: <KairuLogo type="product" product={product} height={24} />,
    })),
  ],
};
