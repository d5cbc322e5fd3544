/*
 * Shows buttons, links and simple modals. Plain samples have no handlers, while BusyButtonExample
 * and ModalExample keep state so that a press has a visible result: the first turns busy and
 * recovers by itself, the second opens a modal that any of its answers closes. Both are hoisted,
 * so the constants can use them before their declaration.
 */
import { KairuButton, KairuLink, KairuSimpleModal } from 'kairu-app-components';
import { type ComponentProps, useEffect, useState } from 'react';
import type { Group } from '../types';
import { Heart } from './drawings';

/**
 * The states are combined on purpose, since outline, disabled and busy can occur together and each
 * mix needs its own look.
 */
export const buttons: Group = {
  name: 'KairuButton',
  about: 'Reports a press of any length once. Ignores presses while it is busy.',
  examples: [
    { state: 'filled', sample: <KairuButton title="Agendar" /> },
    { state: 'outline', sample: <KairuButton outline title="Agendar" /> },
    { state: 'disabled', sample: <KairuButton disabled title="Agendar" /> },
    { state: 'outline disabled', sample: <KairuButton outline disabled title="Agendar" /> },
    { state: 'busy', sample: <KairuButton busy title="Agendando" /> },
    { state: 'outline busy', sample: <KairuButton outline busy title="Agendando" /> },
    { state: 'busy disabled', sample: <KairuButton busy disabled title="Agendando" /> },
    { state: 'Svg', sample: <KairuButton Svg={<Heart tint="#fff" />} title="Favoritos" /> },
    {
      state: 'backgroundColor, fontColor',
      sample: <KairuButton backgroundColor="#FFB0B5" fontColor="#4F1F22" title="Cancelar" />,
    },
    { state: 'fullWidth, turns busy when pressed', isWide: true, sample: <BusyButtonExample /> },
    {
      state: 'a long title',
      isWide: true,
      sample: <KairuButton fullWidth title="Agendar novo atendimento com o mesmo profissional" />,
    },
  ],
};

/**
 * A press sets isBusy, the effect then starts the timer, and the timer ends the busy state. The
 * title follows the same flag, so text and spinner state can't disagree.
 */
function BusyButtonExample() {
  const [isBusy, setBusy] = useState(false);
  // Another setBusy(true) during the wait leaves the state unchanged, so the effect doesn't run
  // again and the 8 seconds aren't extended.
  useEffect(() => {
    if (!isBusy) return;
    const done = setTimeout(() => setBusy(false), 8000);
    // Cancels the timer if the example unmounts early, so it can't set state afterwards.
    return () => clearTimeout(done);
  }, [isBusy]);
  return (
    <KairuButton
      fullWidth
      busy={isBusy}
      title={isBusy ? 'Entrando' : 'Entrar'}
      onPress={() => setBusy(true)}
    />
  );
}

export const links: Group = {
  name: 'KairuLink',
  about: 'A text that works like a button, for secondary actions.',
  examples: [
    { state: 'plain', sample: <KairuLink label="Esqueci minha senha" /> },
    { state: 'disabled', sample: <KairuLink disabled label="Esqueci minha senha" /> },
    { state: 'color, fontSize', sample: <KairuLink color="#BD0700" fontSize={14} label="Sair" /> },
    { state: 'rightIcon', sample: <KairuLink rightIcon={<Heart tint="#FF646E" />} label="Favoritos " /> },
  ],
};

/**
 * Read from the component itself, so ModalExample accepts whatever the library's modal does
 * without a second list of props.
 */
type ModalProps = ComponentProps<typeof KairuSimpleModal>;

/**
 * Only texts and layout flags are given here; visibility and handlers come from ModalExample.
 * titleButton1 and titleButton2 matter together with twoButtons, so the first and last samples
 * leave them out.
 */
export const modals: Group = {
  name: 'KairuSimpleModal',
  about: 'A message that waits for an answer.',
  examples: [
    {
      state: 'one button',
      sample: (
        <ModalExample
          opener="Um botão"
          modalMessage="Consulta cancelada"
          subtitle="O horário voltou para a agenda."
        />
      ),
    },
    {
      state: 'twoButtons',
      sample: (
        <ModalExample
          opener="Dois caminhos"
          twoButtons
          modalMessage="Cancelar consulta?"
          subtitle="Você perde o horário."
          titleButton1="Voltar"
          titleButton2="Cancelar"
        />
      ),
    },
    {
      state: 'mirrorButtons, outline',
      sample: (
        <ModalExample
          opener="Dois botões"
          twoButtons
          mirrorButtons
          outline
          modalMessage="Ativar lembretes?"
          titleButton1="Não"
          titleButton2="Sim"
        />
      ),
    },
    {
      state: 'btnClose',
      sample: (
        <ModalExample opener="Com fechar" btnClose modalMessage="Novidades" subtitle="Agora com exames." />
      ),
    },
  ],
};

/**
 * opener is split off because it is the title of the button that opens the modal, not a prop of
 * the modal. Everything else is passed on.
 */
function ModalExample({ opener, ...props }: ModalProps & { opener: string }) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  // The spread comes first so that the example's own visibility and handlers win over any in
  // props. One close function serves all four handlers, because which of them fires depends on the
  // variant: one button, two buttons or a close button.
  return (
    <>
      <KairuButton outline title={opener} onPress={() => setOpen(true)} />
      <KairuSimpleModal
        {...props}
        modalVisible={isOpen}
        onPress={close}
        onPress1={close}
        onPress2={close}
        onClose={close}
      />
    </>
  );
}
