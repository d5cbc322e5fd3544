import type { ChosenProfile, PatientDetails } from '@/core/api/types';
import type { Device } from '@/platform/device/types';

type Facts = { profile: ChosenProfile; details: PatientDetails; device: Device };

const toTag = (text: string | null) => (text ?? '').replace(/[^A-Za-z0-9]/g, '_');

const withoutAccents = (text: string) => text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');

function tagsOf({ profile, details, device }: Facts): string[] {
  const { nome, perfil = '', clinica } = profile;
  const deviceTags = [
    `nome_app_${toTag(withoutAccents(device.appName))}`,
    `versao_${device.appVersion}`,
    `modelo_${toTag(device.model)}`,
    `marca_${toTag(device.maker)}`,
    `bundleId_${device.appId ?? ''}`,
  ];
  if (!nome) return [...deviceTags, 'ambiente_deslogado'];
  return [
    ...deviceTags,
    `tipo_usuario_${perfil.toLowerCase()}`,
    `nome_clinica_${clinica?.nome ?? ''}`,
    `id_clinica_${clinica?.id ?? ''}`,
    `nome_${nome}`,
    `cpf_${details.cpfFmt ?? ''}`,
    `email_${details.email ?? ''}`,
    'ambiente_logado',
  ];
}

/** The summary that the support agent reads first. Each line ends with a vertical bar. */
function summaryOf({ profile, details }: Facts): string {
  const lines = [
    ['Nome', profile.nome],
    ['Email', details.email],
    ['Cpf', details.cpfFmt],
  ].filter(([, value]) => value);
  return `PRINCIPAIS INFORMAÇÕES:||Perfil: Paciente|${lines.map(([name, value]) => `${name}: ${value}|`).join('')}`;
}

/** The variables that the support page needs to open its chat. */
export const supportContext = (facts: Facts, skipChatLayer: boolean) => ({
  zendeskTags: JSON.stringify(tagsOf(facts)),
  skipChatLayer,
  message: summaryOf(facts),
});
