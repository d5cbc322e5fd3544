/*
 * Builds the gallery group for messages and questions, one example per variant. Every sample
 * except the showAlert one gives MessageOpener a render function, which receives isOpen and close;
 * isOpen goes to the component's visibility prop, and any handlers that are wired up are close
 * itself. An answer such as "Sim" therefore only hides the message and runs no real action.
 * showAlert is a function call and not a component, so its sample is a plain button that runs
 * askForFile. The group is a constant evaluated when the module loads, so hooks can't be called
 * here and state must live inside the rendered components.
 */
import { AlertModal } from '@/components/alert-modal/AlertModal';
import { Button } from '@/components/button/Button';
import { CancelTriageModal } from '@/components/cancel-triage-modal/CancelTriageModal';
import { LimitExceededModal } from '@/components/limit-exceeded-modal/LimitExceededModal';
import { AuthConfirmationModal } from '@/components/modal/AuthConfirmationModal';
import { SimpleModal } from '@/components/modal/SimpleModal';
import { SlideNotificationModal } from '@/components/slide-notification-modal/SlideNotificationModal';
import { StatusIcon } from '@/components/status-icon/StatusIcon';
import { Toast } from '@/components/toast/Toast';
import { WaitingTimeModal } from '@/components/waiting-time-modal/WaitingTimeModal';
import { theme } from '@/core/theme';
import { showAlert } from '@/platform/alert';
import { MessageOpener } from '../MessageOpener';
import type { Group } from '../types';

/**
 * Created once, when the module loads, so the colour has to come from the theme object: a hook
 * such as useColors can only run while a component renders. React elements are immutable
 * descriptions, which is why the Toast sample can receive this same one on each render.
 */
const done = <StatusIcon status="success" color={theme.colors.success[200]} />;

/**
 * The components don't agree on a name for visibility: SimpleModal takes modalVisible,
 * LimitExceededModal and AlertModal take isVisible, Toast takes show, and the others take visible.
 * The closing props differ just as much (onChangeVisible, onDismiss, setInvisible, closeModal), so
 * a new example must follow the props of its own component. The two WaitingTimeModal samples
 * differ in their range, 10 to 20 against 0 to 5, and in onPress: without it, onDismiss is the one
 * handler left. The atendance value is a list of key and value pairs, the shape that
 * Object.entries returns.
 */
export const appMessages: Group = {
  name: 'Messages',
  about: 'Messages and questions. Each button opens one.',
  examples: [
    {
      state: 'SimpleModal',
      sample: (
        <MessageOpener title="Uma resposta">
          {(isOpen, close) => (
            <SimpleModal
              modalVisible={isOpen}
              modalMessage="Ops!"
              subtitle="Não foi possível entrar. Confira seus dados e tente de novo."
              onPress={close}
            />
          )}
        </MessageOpener>
      ),
    },
    {
      state: 'SimpleModal, twoButtons',
      sample: (
        <MessageOpener title="Duas respostas">
          {(isOpen, close) => (
            <SimpleModal
              modalVisible={isOpen}
              modalMessage="Deseja sair do App?"
              twoButtons
              titleButton1="Não"
              onPress1={close}
              titleButton2="Sim"
              onPress2={close}
            />
          )}
        </MessageOpener>
      ),
    },
    {
      state: 'AuthConfirmationModal',
      sample: (
        <MessageOpener title="Confirmação">
          {(isOpen, close) => (
            <AuthConfirmationModal
              visible={isOpen}
              onChangeVisible={close}
              title="Ative sua conta"
              description="Sua conta ainda não foi ativada. Quer fazer isso agora?"
              textPrimaryButton="Ativar conta"
              onPressPrimaryButton={close}
              textSecondaryButton="Agora não"
              onPressSecondaryButton={close}
            />
          )}
        </MessageOpener>
      ),
    },
    { state: 'showAlert', sample: <Button title="Alerta" size="sm" outline onPress={askForFile} /> },
    {
      state: 'WaitingTimeModal',
      sample: (
        <MessageOpener title="Tempo de espera">
          {(isOpen, close) => (
            <WaitingTimeModal visible={isOpen} minTime={10} maxTime={20} onPress={close} onDismiss={close} />
          )}
        </MessageOpener>
      ),
    },
    {
      state: 'WaitingTimeModal without onPress',
      sample: (
        <MessageOpener title="Só o tempo">
          {(isOpen, close) => <WaitingTimeModal visible={isOpen} minTime={0} maxTime={5} onDismiss={close} />}
        </MessageOpener>
      ),
    },
    {
      state: 'LimitExceededModal',
      sample: (
        <MessageOpener title="Limite">
          {(isOpen, close) => (
            <LimitExceededModal isVisible={isOpen} goToCheckout={close} setInvisible={close} />
          )}
        </MessageOpener>
      ),
    },
    {
      state: 'CancelTriageModal',
      sample: (
        <MessageOpener title="Sair da triagem">
          {(isOpen, close) => <CancelTriageModal visible={isOpen} exitTriage={close} closeModal={close} />}
        </MessageOpener>
      ),
    },
    {
      state: 'SlideNotificationModal',
      sample: (
        <MessageOpener title="Permissão">
          {(isOpen, close) => (
            <SlideNotificationModal
              visible={isOpen}
              titleButton1="Permitir"
              onPress2={close}
              titleButton2="Agora não"
              onPress1={close}
            />
          )}
        </MessageOpener>
      ),
    },
    {
      state: 'SlideNotificationModal, atendimentoIniciadoStatus',
      sample: (
        <MessageOpener title="Consulta">
          {(isOpen) => (
            <SlideNotificationModal
              atendimentoIniciadoStatus
              visible={isOpen}
              atendance={[['1', { filaAtendimento: { nomeProfissional: 'ana souza' } }]]}
              routeName={null}
              text="Estamos te direcionando para a sala de espera."
            />
          )}
        </MessageOpener>
      ),
    },
    {
      state: 'AlertModal',
      sample: (
        <MessageOpener title="Faixa">
          {(isOpen) => <AlertModal isVisible={isOpen} title="Código inválido." status="danger" />}
        </MessageOpener>
      ),
    },
    {
      state: 'Toast',
      sample: (
        <MessageOpener title="Aviso">
          {(isOpen, close) => <Toast show={isOpen} close={close} message="Código enviado." svg={done} />}
        </MessageOpener>
      ),
    },
  ],
};

/**
 * Must stay a function declaration. appMessages reads this name while the module is still loading,
 * above this point, and only a hoisted declaration already has its value by then; a const arrow
 * function here would not.
 */
function askForFile() {
  // None of the three buttons has an onPress, so a choice starts nothing in the gallery. The
  // cancel style marks the third one as the way out.
  showAlert({
    title: 'Enviar um arquivo',
    message: 'De onde ele vem?',
    buttons: [{ text: 'Câmera' }, { text: 'Galeria' }, { text: 'Cancelar', style: 'cancel' }],
  });
}
