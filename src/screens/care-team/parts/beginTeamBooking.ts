import type { ApsTeamMember, ProfessionalDetail } from '@/core/api/types';
import { nameOfType } from '@/core/codes/specialistTexts';
import { councilOf } from '@/core/format/councilOf';
import { beginBooking } from '@/flows/booking/beginBooking';
import type { ProfessionalData } from '@/store/slices/scheduled';

/** Chooses which data of a booking come from the team's record and which from the professional's own details. */
type Source = (
  member: ApsTeamMember,
  detail: ProfessionalDetail,
) => Required<Pick<ProfessionalData, 'id'>> &
  Pick<ProfessionalData, 'conselhoUf' | 'especialidade'> & { details: ProfessionalDetail };

/**
 * For a booking from the team list. The specialty comes from the team's record, the state of the council from the
 * professional's details.
 */
export const fromTeamList: Source = (member, detail) => ({
  id: member.idProfessional,
  conselhoUf: councilOf(detail.conselho).conselhoUf,
  especialidade: member.specialty || '',
  details: detail,
});

/**
 * For a booking from the profile. The specialty comes from the professional's details, the state of the council from
 * the team's record.
 */
export const fromProfile: Source = (member, detail) => ({
  id: detail.idProfissional ?? member.idProfessional,
  conselhoUf: member.uf,
  especialidade: detail.nomeEspecialidade ?? member.specialty,
  details: { sobre: detail.sobre },
});

/** Begins a booking with a member of the team. `detail` is null if it could not be loaded. */
export function beginTeamBooking(
  member: ApsTeamMember,
  detail: ProfessionalDetail | null = null,
  source: Source,
) {
  const loadedDetail = detail ?? {};
  const { id, conselhoUf, especialidade, details } = source(member, loadedDetail);
  beginBooking({
    professional: {
      tipoConselho: loadedDetail.tipoConselho,
      numeroConselho: councilOf(loadedDetail.conselho).numeroConselho,
      conselhoUf,
      id,
      nome: member.name,
      nomeCompletoComSaudacao: member.name,
      urlFoto: member.photo,
      idEspecialidade: loadedDetail.idEspecialidade,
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
