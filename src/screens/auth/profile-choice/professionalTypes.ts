import type { ProfileEntry, ServiceRecord } from '@/core/api/types';
import { descriptionOfType, nameOfType } from '@/core/codes/specialistTexts';
import { t } from '@/core/i18n';

/** A fixed set. Other types that a clinic offers are not shown in the profile choice. */
const listedTypes = [
  'MEDICO',
  'ENFERMEIRO',
  'PSICOLOGO_ORQUILO',
  'NUTRICIONISTA',
  'ASSISTENTE_SOCIAL',
  'DENTISTA',
  'FISIOTERAPEUTA',
  'FONOAUDIOLOGO',
];

/** The professional types that the clinic of a profile offers, limited to those that this screen lists. */
export function professionalTypesOf({ servicosClinica }: ProfileEntry): ServiceRecord[] {
  const services = Object.values(servicosClinica ?? {}).filter((service) => service?.habilitado);
  const types = services.filter(
    (service): service is ServiceRecord =>
      listedTypes.includes(service?.id ?? '') && (service?.id !== 'MEDICO' || !!service.atendimentoAgendado),
  );
  const doctor = servicosClinica?.servicoMedico;
  if (doctor?.id === 'MEDICO' && doctor.habilitado && doctor.atendimentoImediato) types.push(immediateCare());
  return sortData(types).map((type) => ({
    ...type,
    descricaoGeral: nameOfType(type.id, type.descricaoGeral),
    descricaoServico: descriptionOfType(type.id, type.descricaoServico),
  }));
}

/** A doctor who can be seen at once. The platform has no separate service for this. */
const immediateCare = (): ServiceRecord => ({
  id: 'ATENDIMENTO_IMEDIATO',
  descricaoGeral: t('auth:multiprofile.imediateAttendance'),
  descricaoServico: t('auth:multiprofile.imediateAttendanceDescription'),
});

const sortData = (types: ServiceRecord[]) =>
  types.sort(({ id: first = '' }, { id: second = '' }) => (first < second ? -1 : 1));
