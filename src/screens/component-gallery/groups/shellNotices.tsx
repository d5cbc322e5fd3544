import { ConnectModal } from '@/components/shell-notices/ConnectModal';
import { FinishedCampaignModal } from '@/components/shell-notices/FinishedCampaignModal';
import { ModalNoShow } from '@/components/shell-notices/ModalNoShow';
import { UpdateModal } from '@/components/shell-notices/UpdateModal';
import { Opened } from '../Opened';
import type { Group } from '../types';

export const shellNotices: Group = {
  name: 'Notices of the home',
  about: 'What the home tells a patient when she comes in. Nothing raises the last two yet.',
  examples: [
    {
      state: 'ModalNoShow',
      sample: (
        <Opened title="Chamada perdida">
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
        </Opened>
      ),
    },
    {
      state: 'UpdateModal',
      sample: (
        <Opened title="Nova versão">
          {(isOpen, close) => <UpdateModal showUpdateModal={isOpen} notNow={close} closeModal={close} />}
        </Opened>
      ),
    },
    {
      state: 'UpdateModal, soVersion',
      sample: (
        <Opened title="Sistema antigo">
          {(isOpen, close) => (
            <UpdateModal soVersion showUpdateModal={isOpen} notNow={close} closeModal={close} />
          )}
        </Opened>
      ),
    },
    {
      state: 'ConnectModal',
      sample: (
        <Opened title="Laboratórios">
          {(isOpen, close) => <ConnectModal showConnectModal={isOpen} closeConnectModal={close} />}
        </Opened>
      ),
    },
    {
      state: 'FinishedCampaignModal',
      sample: (
        <Opened title="Campanha encerrada">
          {(isOpen, close) => <FinishedCampaignModal isVisible={isOpen} setInvisible={close} />}
        </Opened>
      ),
    },
  ],
};
