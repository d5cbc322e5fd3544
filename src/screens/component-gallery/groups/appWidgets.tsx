/*
 * Collects the gallery groups for the app's own small widgets: buttons, icons, loaders, links and
 * the bars at both ends of a screen. Each group is a constant whose samples are elements created
 * when the module loads and rendered later by whoever shows the group. Two helper components fill
 * the gaps: DoneIcon reads a theme colour through a hook, and MenuRowExample supplies the layout
 * props that both menu rows share. Both are function declarations, so the constants above them can
 * already refer to them.
 */
import { Icon, type IconName } from '@/assets/kit/Icon';
import { icons } from '@/assets/kit/icons';
import { Professional } from '@/assets/professionals/Professional';
import { Button } from '@/components/button/Button';
import { Header } from '@/components/header/Header';
import { Link } from '@/components/link/Link';
import { Loader } from '@/components/loader/Loader';
import { Logo } from '@/components/logo/Logo';
import { MenuRowButton } from '@/components/menu-row-button/MenuRowButton';
import { StatusIcon } from '@/components/status-icon/StatusIcon';
import { VersionFooter } from '@/components/version-footer/VersionFooter';
import { useColors } from '@/core/theme';
import type { Group } from '../types';

/**
 * The examples vary one prop at a time and then combine busy and disabled with outline, since each
 * pair has a look of its own to check. isWide is set on exactly the two samples that use
 * fullWidth.
 */
export const appButtons: Group = {
  name: 'Button',
  about: 'The main button of a screen.',
  examples: [
    { state: 'plain', sample: <Button title="Continuar" /> },
    { state: 'size sm', sample: <Button title="Continuar" size="sm" /> },
    { state: 'size lg', sample: <Button title="Continuar" size="lg" /> },
    { state: 'outline', sample: <Button title="Continuar" outline /> },
    { state: 'busy', sample: <Button title="Entrando" busy /> },
    { state: 'busy, outline', sample: <Button title="Entrando" busy outline /> },
    { state: 'disabled', sample: <Button title="Continuar" disabled /> },
    { state: 'disabled, outline', sample: <Button title="Continuar" disabled outline /> },
    { state: 'Svg, endIcon', sample: <Button title="Enviado" Svg={<DoneIcon />} endIcon /> },
    { state: 'appoitmentDetailButton', sample: <Button title="Detalhes" appoitmentDetailButton /> },
    { state: 'fullWidth', isWide: true, sample: <Button title="Entrar" fullWidth /> },
    {
      state: 'a long title',
      isWide: true,
      sample: <Button title="Quero ativar a minha conta agora e continuar o atendimento" fullWidth />,
    },
  ],
};

/**
 * Derived from the icons object, so an icon added there appears here without an edit, labelled
 * with its key. The cast is needed because Object.keys is typed as string[], while Icon accepts
 * only an IconName.
 */
export const appIcons: Group = {
  name: 'Icon',
  about: 'All line icons of the app.',
  examples: (Object.keys(icons) as IconName[]).map((name) => ({ state: name, sample: <Icon name={name} /> })),
};

/**
 * The as const keeps the three sizes as literal types. Without it, size would widen to string and
 * no longer fit a prop that accepts only certain sizes.
 */
export const appLoaders: Group = {
  name: 'Loader',
  about: 'All loaders always turn at the same angle.',
  examples: (['sm', 'md', 'lg'] as const).map((size) => ({
    state: size,
    sample: <Loader loading outline size={size} />,
  })),
};

/**
 * Neither Link sample has a press handler, so both show appearance only. The second menu row adds
 * a subtitle to otherwise equal props, which makes its effect on the row easy to compare.
 */
export const appLinks: Group = {
  name: 'Link, MenuRowButton',
  about: 'A secondary action below a button, and an entry of a menu.',
  examples: [
    { state: 'Link', sample: <Link label="Agora não" /> },
    { state: 'Link, disabled', sample: <Link label="Agora não" disabled /> },
    { state: 'MenuRowButton', isWide: true, sample: <MenuRowExample title="Cartões" /> },
    {
      state: 'MenuRowButton, subtitle',
      isWide: true,
      sample: <MenuRowExample title="Informações pessoais" subtitle="Nome, endereço e contato" />,
    },
  ],
};

/**
 * The empty handlers stand where a screen would navigate, so a press changes nothing. The overlong
 * label is a single word without spaces, which tests what a title does when it has no place to
 * wrap. isOnDark accompanies the white logo, which would hardly show on a light background.
 */
export const appBars: Group = {
  name: 'Header, Logo, VersionFooter',
  about: 'The top and the bottom of a screen.',
  examples: [
    {
      state: 'Header, icon back',
      isWide: true,
      sample: <Header label="Esqueci minha senha" icon="back" handlePress={() => {}} />,
    },
    {
      state: 'Header, a word that is too long',
      isWide: true,
      sample: (
        <Header label={'Wolfeschlegelsteinhausenbergerdorffvoraltern'} icon="back" handlePress={() => {}} />
      ),
    },
    {
      state: 'Header, icon close, primaryColor, triageHeader',
      isWide: true,
      sample: (
        <Header
          label="Triagem"
          icon="close"
          handlePress={() => {}}
          primaryColor
          triageHeader
          handlePressRight={() => {}}
        />
      ),
    },
    {
      state: 'Header, leftIcon false, titleOnLeft',
      isWide: true,
      sample: <Header label="Confirme seus dados" leftIcon={false} titleOnLeft />,
    },
    { state: 'Logo', sample: <Logo /> },
    { state: 'Logo, whiteLogo', isOnDark: true, sample: <Logo whiteLogo /> },
    { state: 'VersionFooter', isWide: true, sample: <VersionFooter /> },
  ],
};

/**
 * A component and not a ready-made element, because useColors is a hook and may only run during a
 * render. The button group merely creates the element; the colour is looked up when the button
 * draws it.
 */
function DoneIcon() {
  return <StatusIcon status="success" color={useColors().success[200]} />;
}

/**
 * The texts are spread first and the fixed props follow, so the layout would win over a prop of
 * the same name. Without a subtitle the spread adds no such key, and the row sees it as undefined.
 */
function MenuRowExample(texts: { title: string; subtitle?: string }) {
  return (
    <MenuRowButton
      {...texts}
      Svg={<Professional profession="doctor" />}
      width="100%"
      minHeight={64}
      margin={0}
      marginBottom={0}
      borderWidth={1}
      borderRadius={8}
      borderColor="#E6E6F0"
    />
  );
}
