import type { ReactElement } from 'react';
import { BrandLogo } from '../drawings/BrandLogo';
import { type MarkName, Wordmark } from '../drawings/marks';
import { orquiloLogo } from '../logos/orquilo';
import type { LogoColours } from '../logos/types';
import { velmoraLogo } from '../logos/velmora';
import { colors } from '../tokens';
import { KairuSvgImage } from './KairuSvgImage';

const brands = { velmora: velmoraLogo, orquilo: orquiloLogo };

const products = {
  consulta: 'Consulta',
  exames: 'Exames',
  receitas: 'Receitas',
  agenda: 'Agenda',
  bem: 'Bem-estar',
  casa: 'Em casa',
};

const iconColors = {
  primary: colors.primary[300],
  purple: '#A157A8',
  default: colors.secondary[300],
  white: colors.white,
  black: '#000',
};

const inOneColour = (colour: string): LogoColours => ({
  first: colour,
  second: colour,
  accent: colour,
  name: colour,
  line: colour,
});

/**
 * `primary` and `fullDark` are for light backgrounds, `white` (with a coloured mark) and `fullWhite` for dark ones.
 */
const themes = {
  primary: (mark: string) => ({ mark, name: colors.primary[500] }),
  white: () => ({ mark: colors.secondary[300], name: colors.white }),
  fullWhite: () => ({ mark: colors.white, name: colors.white }),
  fullDark: () => ({ mark: colors.primary[500], name: colors.primary[500] }),
};

type Theme = keyof typeof themes;

type Props = {
  type?: 'logo' | 'iconOnly' | 'corporate' | 'product';
  logoCompany?: keyof typeof brands | 'tiravo';
  logoTheme?: Theme;
  iconOnlyTheme?: keyof typeof iconColors;
  product?: keyof typeof products;
  productTheme?: Exclude<Theme, 'fullDark'>;
  width?: number;
  height?: number;
};

export const KairuLogo = (props: Props) => <KairuSvgImage avoidWhitelabel svg={drawingFor(props)} />;

function drawingFor({
  type = 'logo',
  logoCompany = 'velmora',
  logoTheme = 'primary',
  iconOnlyTheme = 'default',
  product = 'consulta',
  productTheme = 'primary',
  width,
  height = 79,
}: Props): ReactElement {
  const size = { width, height };
  const wordmark = (name: MarkName, title: string, theme: Theme, mark: string = colors.primary[300]) => (
    <Wordmark {...size} name={name} title={title} colours={themes[theme](mark)} />
  );
  if (type === 'iconOnly') {
    return <BrandLogo {...size} art={velmoraLogo} colours={inOneColour(iconColors[iconOnlyTheme])} isMark />;
  }
  if (type === 'corporate') return wordmark('kairu', 'Kairu', 'primary');
  if (type === 'product') return wordmark(product, products[product], productTheme);
  if (logoCompany === 'tiravo') return wordmark('tiravo', 'Tiravo', logoTheme, '#1075A0');
  const art = brands[logoCompany];
  if (logoTheme === 'primary') return <BrandLogo {...size} art={art} />;
  const { mark, name } = themes[logoTheme]();
  return <BrandLogo {...size} art={art} colours={{ ...inOneColour(mark), name }} />;
}
