import type { Appointment, ProfessionalSearchEntry } from '@/core/api/types';
import { professionalTypesID } from '@/core/codes/professionals';

/**
 * The appointment that prevents another one with this professional. A clinic's corporate contract covers only one
 * appointment at a time for each specialty.
 */
export const conflictingAppointment = (appointments: Appointment[], professional: ProfessionalSearchEntry) =>
  appointments.find(({ flagProfissionalCorporate, idEspecialidade, tipoProfissional }) => {
    if (!flagProfissionalCorporate || !professional.flagProfissionalCorporate) return false;
    const typeId = professional.tipoProfissional?.id;
    if (typeId === professionalTypesID.MED) {
      // The two lists come from different endpoints, which may send the same id as a number and as a text.
      return String(professional.idEspecialidade) === String(idEspecialidade);
    }
    return typeId === professionalTypesID.NUTRI && tipoProfissional?.id === professionalTypesID.NUTRI;
  });
