import type { ReactElement } from 'react';
import { Mark, type MarkName, Wordmark } from '../drawings/marks';
import { colors } from '../tokens';
import { KairuSvgImage } from './KairuSvgImage';

const companies = {
  velmora: { title: 'Velmora', mark: '#1900AF' },
  orquilo: { title: 'Orquilo', mark: '#A157A8' },
  tiravo: { title: 'Tiravo', mark: '#1075A0' },
};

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

/** On light ground: `primary`, `fullDark`. On dark ground: `white`, which keeps the mark's colour, and `fullWhite`. */
const themes = {
  primary: (mark: string) => ({ mark, name: colors.primary[500] }),
  white: () => ({ mark: colors.secondary[300], name: colors.white }),
  fullWhite: () => ({ mark: colors.white, name: colors.white }),
  fullDark: () => ({ mark: colors.primary[500], name: colors.primary[500] }),
};

type Theme = keyof typeof themes;

type Props = {
  type?: 'logo' | 'iconOnly' | 'corporate' | 'product';
  logoCompany?: keyof typeof companies;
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
  if (type === 'iconOnly') return <Mark {...size} name="velmora" color={iconColors[iconOnlyTheme]} />;
  if (type === 'corporate') return wordmark('kairu', 'Kairu', 'primary');
  if (type === 'product') return wordmark(product, products[product], productTheme);
  const { title, mark } = companies[logoCompany];
  return wordmark(logoCompany, title, logoTheme, mark);
}
