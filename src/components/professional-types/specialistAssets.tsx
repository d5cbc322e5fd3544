import type { Drawing } from '@/assets/kit/Canvas';
import {
  BrandPsychologist,
  Dentist,
  Doctor,
  HealthCoach,
  Nurse,
  Nutritionist,
  Physiotherapist,
  Psychiatrist,
  Psychologist,
  SocialWorker,
  SpeechTherapist,
} from '@/assets/professionals/professionals';
import { ThemedSvgImage } from '@/core/theme';

const drawings: Record<string, Drawing> = {
  MEDICO: Doctor,
  ENFERMEIRO: Nurse,
  PSICOLOGO: Psychologist,
  NUTRICIONISTA: Nutritionist,
  DENTISTA: Dentist,
  FISIOTERAPEUTA: Physiotherapist,
  FONOAUDIOLOGO: SpeechTherapist,
  ASSISTENTE_SOCIAL: SocialWorker,
  HEALTH_COACH: HealthCoach,
  ACADEMICO: Doctor,
  PSIQUIATRA: Psychiatrist,
};

/** The drawing of a professional type, in the brand's colours. */
export function GetSpecialistAssets(id?: string | null) {
  // Lower than the others, because the brand's logo stands above it.
  if (id === 'PSICOLOGOOQ') return <ThemedSvgImage svg={<BrandPsychologist height={102} />} />;
  const Art = (id && Object.hasOwn(drawings, id) && drawings[id]) || Doctor;
  return <ThemedSvgImage svg={<Art height={140} />} />;
}
