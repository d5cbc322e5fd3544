import { useEffect } from 'react';
import type { ChosenProfile } from '@/core/api/types';
import { tours } from '@/platform/telemetry';
import { useAppSelector } from '@/store';
import { selectChosenProfile } from '@/store/slices/chosenClinic';

/**
 * Reports to the product tours which patient is in use. That may be another family member than the one
 * who has signed in.
 */
export function useTourIdentity() {
  const profile = useAppSelector(selectChosenProfile);
  useEffect(() => identifyPatient(profile), [profile]);
}

function identifyPatient({ idDoPaciente, paciente, clinica }: ChosenProfile) {
  if (!idDoPaciente) {
    tours.declareAnonymous();
    return;
  }
  const patientId = String(idDoPaciente);
  tours.identify(patientId, {
    patientId,
    patientName: paciente?.nome ?? '',
    patientSocialName: paciente?.nomeSocial ?? '',
    clinicId: String(clinica?.id ?? ''),
    clinicName: clinica?.nome ?? '',
  });
}
