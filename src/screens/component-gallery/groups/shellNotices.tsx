/*
 * Puts each notice of the home behind a button, so that it can be looked at without the situation
 * that normally brings it up. `MessageOpener` takes a function as its child and hands it the open
 * flag and a function that closes. The child's only work is to pass these two on under the prop
 * names that the notice expects.
 */
import { ConnectModal } from '@/components/shell-notices/ConnectModal';
import { FinishedCampaignModal } from '@/components/shell-notices/FinishedCampaignModal';
import { ModalNoShow } from '@/components/shell-notices/ModalNoShow';
import { UpdateModal } from '@/components/shell-notices/UpdateModal';
import { MessageOpener } from '../MessageOpener';
import type { Group } from '../types';

/**
 * The prop names differ from notice to notice: the flag is `isVisible`, `showUpdateModal` or
 * `showConnectModal`, and the closing function has as many names. A notice with several ways out
 * gets `close` for each of them, since an exit without it would leave the notice open. In the
 * first sample both buttons and the closing button therefore only close, and none leads to the
 * waiting room or to support. The two samples of `UpdateModal` differ in `soVersion` alone.
 */
export const shellNotices: Group = {
  name: 'Notices of the home',
  about: 'Notices that appear when the home screen opens. Nothing opens the last two yet.',
  examples: [
    {
      state: 'ModalNoShow',
      sample: (
        <MessageOpener title="Chamada perdida">
          {(isOpen, close) => (
            <ModalNoShow
              isVisible={isOpen}
              title="Ainda está aí?"
              text="Volte para a Sala de espera e faça sua consulta agora."
              firstButtonText="Voltar para Sala de espera"
              firstButtonCallback={close}
              secondButtonText="Suporte"
              secondButtonCallback={close}
              closeButtonCallback={close}
            />
          )}
        </MessageOpener>
      ),
    },
    {
      state: 'UpdateModal',
      sample: (
        <MessageOpener title="Nova versão">
          {(isOpen, close) => <UpdateModal showUpdateModal={isOpen} notNow={close} closeModal={close} />}
        </MessageOpener>
      ),
    },
    {
      state: 'UpdateModal, soVersion',
      sample: (
        <MessageOpener title="Sistema antigo">
          {(isOpen, close) => (
            <UpdateModal soVersion showUpdateModal={isOpen} notNow={close} closeModal={close} />
          )}
        </MessageOpener>
      ),
    },
    {
      state: 'ConnectModal',
      sample: (
        <MessageOpener title="Laboratórios">
          {(isOpen, close) => <ConnectModal showConnectModal={isOpen} closeConnectModal={close} />}
        </MessageOpener>
      ),
    },
    {
      state: 'FinishedCampaignModal',
      sample: (
        <MessageOpener title="Campanha encerrada">
          {(isOpen, close) => <FinishedCampaignModal isVisible={isOpen} setInvisible={close} />}
        </MessageOpener>
      ),
    },
  ],
};
