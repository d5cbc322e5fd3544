/*
 * Collects samples of messages and overlays: banners, toasts, sheets from below, tooltips and a
 * menu. Banners and tooltips are plain elements with fixed props. Toasts, sheets and the menu are
 * shown through a flag from their parent, so each has an example component that holds the flag,
 * offers a button to set it and passes down a way to clear or toggle it. Nothing of these three is
 * open when the gallery first appears.
 */
import {
  Banner,
  BottomModal,
  KairuButton,
  KairuLink,
  KairuToast,
  Menu,
  MenuItems,
  Text,
  Tooltip,
} from 'kairu-app-components';
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import type { Group } from '../types';
import { Heart } from './drawings';

/**
 * `as const` keeps the four names as literal types. Without it, `type` would widen to `string`
 * within `map`.
 */
export const banners: Group = {
  name: 'Banner',
  about: 'A notice within the content of a screen.',
  examples: [
    ...(['success', 'info', 'warning', 'danger'] as const).map((type) => ({
      state: `type ${type}`,
      isWide: true,
      sample: <Banner type={type} title="Sua receita" text="Ela vence em três dias." />,
    })),
    {
      state: 'link',
      isWide: true,
      sample: (
        <Banner
          type="warning"
          title="Falta um documento"
          text="Sem ele, a clínica não confirma a consulta."
          link="Enviar agora"
        />
      ),
    },
    {
      state: 'noIcon, noClose',
      isWide: true,
      sample: <Banner type="info" noIcon noClose title="Novidade" text="Agora com exames." />,
    },
    {
      state: 'colours and svg of its own',
      isWide: true,
      sample: (
        <Banner
          svg={<Heart />}
          title="Obrigado"
          text="A sua avaliação ajuda outras pessoas."
          backgroundColor="#FFEBEC"
          borderColor="#FF646E"
          titleColor="#4F1F22"
          iconColor="#803237"
        />
      ),
    },
  ],
};

type ToastProps = ComponentProps<typeof KairuToast>;

/**
 * The keys are captions, but "without a kind" is also compared by name in the group below to
 * choose the dark block. Rename it in both places, or that sample loses its dark background.
 */
const toasts: Record<string, ToastProps> = {
  'success, autoCloseDuration 3000': { success: true, label: 'Endereço salvo', autoCloseDuration: 3000 },
  warning: { warning: true, label: 'A sua conexão está lenta. Fique perto do roteador durante a consulta.' },
  'danger, link': {
    danger: true,
    label: 'Não foi enviado',
    link: <KairuLink customStyle fontSize={14} label="Repetir" />,
  },
  'without a kind': {},
};

/**
 * `isOnDark` is taken out of the props so that it doesn't reach the toast. The box keeps a minimum
 * height of 150 to leave room for the toast, and `overflow: 'hidden'` cuts off what is drawn
 * beyond its edge.
 */
function ToastExample({ isOnDark = false, ...props }: ToastProps & { isOnDark?: boolean }) {
  // The button and `closeToast` write the same flag. When the toast asks to be closed, the title
  // of the button therefore goes back to "Mostrar" too.
  const [isShown, setIsShown] = useState(false);
  return (
    <View style={{ minHeight: 150, justifyContent: 'flex-end', overflow: 'hidden', borderRadius: 8 }}>
      {isOnDark && <View style={{ height: 96, backgroundColor: '#0A0A32', marginBottom: 8 }} />}
      <KairuButton outline title={isShown ? 'Esconder' : 'Mostrar'} onPress={() => setIsShown(!isShown)} />
      <KairuToast {...props} visible={isShown} closeToast={() => setIsShown(false)} />
    </View>
  );
}

/**
 * Only the entry without a kind gets the dark block behind it; for the others the comparison gives
 * `false`.
 */
export const kairuToasts: Group = {
  name: 'KairuToast',
  about: 'A short message that slides in at the top and disappears again.',
  examples: Object.entries(toasts).map(([state, props]) => ({
    state,
    isWide: true,
    sample: <ToastExample {...props} isOnDark={state === 'without a kind'} />,
  })),
};

/**
 * `opener` and `secondLabel` belong to the example alone and are removed before the rest goes to
 * the sheet.
 */
type SheetProps = ComponentProps<typeof BottomModal> & { opener: string; secondLabel?: string };

/**
 * `secondLabel` decides on both buttons: with "Agora não" the first one reads "Guardar" and a link
 * appears below it; without a label the first one reads "Entendi" and there is no second. The
 * spread stands after the three default buttons, so a sample can replace them, but before
 * `isVisible`, so it can't take over the opening. A replaced button must bring its own way to
 * close the sheet.
 */
function BottomModalExample({ opener, secondLabel, ...props }: SheetProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <KairuButton outline title={opener} onPress={() => setIsOpen(true)} />
      <BottomModal
        firstButton={<KairuButton fullWidth title={secondLabel ? 'Guardar' : 'Entendi'} onPress={close} />}
        secondButton={secondLabel && <KairuLink fullWidth label={secondLabel} onPress={close} />}
        titleCloseButton={<KairuLink customStyle label="Fechar" onPress={close} />}
        {...props}
        isVisible={isOpen}
      />
    </>
  );
}

export const bottomModals: Group = {
  name: 'BottomModal',
  about: 'Slides in from below. Only the buttons that the parent passes close it.',
  examples: [
    {
      state: 'title, text, firstButton',
      sample: (
        <BottomModalExample opener="Uma resposta" title="Consulta confirmada" text="Amanhã, às 9:30." />
      ),
    },
    {
      state: 'Svg, secondButton',
      sample: (
        <BottomModalExample
          opener="Duas respostas"
          title="Obrigado!"
          titlePosition="center"
          text="Quer guardar este profissional nos seus favoritos?"
          Svg={<Heart />}
          secondLabel="Agora não"
        />
      ),
    },
  ],
};

/**
 * Both tooltips use this one element. That works because a React element is only a description,
 * and each place that renders it gets its own instance.
 */
const explanation = (
  <Text
    typography="paragraphSmall"
    color="#fff"
    textStyles={{ padding: 12 }}
    label="Os três números no verso do cartão."
  />
);

/**
 * The second tooltip has a drawing as its content and no text, so `aria-label` supplies the name
 * that a screen reader can announce.
 */
export const tooltips: Group = {
  name: 'Tooltip',
  about: 'Shows an explanation in a bubble, to save space on the screen.',
  examples: [
    {
      state: 'width 200',
      sample: (
        <Tooltip
          width={200}
          content={<Text typography="link" label="O que é CVV?" />}
          popoverContent={explanation}
        />
      ),
    },
    {
      state: 'height, containerStyle, a drawing',
      sample: (
        <Tooltip
          aria-label="Sobre o CVV"
          height={100}
          containerStyle={{ justifyContent: 'flex-end' }}
          content={<Heart />}
          popoverContent={explanation}
        />
      ),
    },
  ],
};

/**
 * The button and the panel are separate components that know of each other only through `isShown`.
 * Both must get the same flag, or the bars and the panel would disagree.
 */
function MenuExample() {
  const [isShown, setIsShown] = useState(false);
  // Doubles as the content under the panel and as the record of the last press: after a press on
  // "Agendadas", that word replaces the first sentence.
  const [pressed, setPressed] = useState('O que estiver aqui fica embaixo do menu.');
  // Ties the label to a handler that reports the same label, so the two can't drift apart.
  // "Consultas" and "Exames" are written without it: they have entries below them and no `onPress`
  // of their own. "Sair" has a handler and an empty `subItems`, which covers the case of a list
  // without entries.
  const entryFor = (label: string) => ({ label, onPress: () => setPressed(label) });
  return (
    <View style={{ gap: 16, overflow: 'hidden' }}>
      <View style={{ padding: 16 }}>
        <Menu menuShown={isShown} onMenuPress={() => setIsShown(!isShown)} />
      </View>
      <View style={{ minHeight: 400 }}>
        <Text typography="paragraphSmall" label={pressed} />
        <MenuItems
          menuShown={isShown}
          items={[
            { ...entryFor('Início'), svg: <Heart /> },
            {
              label: 'Consultas',
              svg: <Heart />,
              chevron: true,
              subItems: [{ ...entryFor('Agendadas'), tag: '2' }, entryFor('Feitas')],
            },
            {
              label: 'Exames',
              tag: 'Novo',
              chevron: true,
              subItems: [{ ...entryFor('Resultados'), svg: <Heart /> }],
            },
            { ...entryFor('Sair'), subItems: [] },
          ]}
        />
      </View>
    </View>
  );
}

export const menus: Group = {
  name: 'Menu, MenuItems',
  about: 'A button with three bars opens a panel. Its entries open a page or expand.',
  examples: [{ state: 'menuShown', isWide: true, sample: <MenuExample /> }],
};
