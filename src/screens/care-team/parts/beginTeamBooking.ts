import type { ApsTeamMember, ProfessionalDetail } from '@/core/api/types';
import { nameOfType } from '@/core/codes/specialistTexts';
import { councilOf } from '@/core/format/councilOf';
import { beginBooking } from '@/flows/booking/beginBooking';
import type { ProfessionalData } from '@/store/slices/scheduled';

type Source = (
  member: ApsTeamMember,
  detail: ProfessionalDetail,
) => Required<Pick<ProfessionalData, 'id'>> &
  Pick<ProfessionalData, 'conselhoUf' | 'especialidade'> & { details: ProfessionalDetail };

/** In the list, the team's own record counts. */
export const fromCard: Source = (member, detail) => ({
  id: member.idProfessional,
  conselhoUf: councilOf(detail.conselho).conselhoUf,
  especialidade: member.specialty || '',
  details: detail,
});

/** On the profile, what the patient has just read there. */
export const fromProfile: Source = (member, detail) => ({
  id: detail.idProfissional ?? member.idProfessional,
  conselhoUf: member.uf,
  especialidade: detail.nomeEspecialidade ?? member.specialty,
  details: { sobre: detail.sobre },
});

/** Begins a booking with somebody of the team, also where the platform told no more than the team's record. */
export function beginTeamBooking(
  member: ApsTeamMember,
  detail: ProfessionalDetail | null = null,
  source: Source,
) {
  const known = detail ?? {};
  const { id, conselhoUf, especialidade, details } = source(member, known);
  beginBooking({
    professional: {
      tipoConselho: known.tipoConselho,
      numeroConselho: councilOf(known.conselho).numeroConselho,
      conselhoUf,
      id,
      nome: member.name,
      nomeCompletoComSaudacao: member.name,
      urlFoto: member.photo,
      idEspecialidade: known.idEspecialidade,
      especialidade,
    },
    details,
    attendance: {
      professionalId: id,
      hasPreference: true,
      professionalTypeId: member.professionalType?.id,
      professionalTypeLabel: nameOfType(member.professionalType?.id, member.professionalType?.descricao),
    },
  });
}
