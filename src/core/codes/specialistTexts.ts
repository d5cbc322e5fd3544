import { isUbrel } from '@/core/environment/isUbrel';
import { isPortuguese, type TextKey, t } from '@/core/i18n';

type Texts = { label?: TextKey; description?: TextKey };

const texts: Record<string, Texts> = {
  MEDICO: { label: 'others:util.doctorLabel', description: 'others:util.doctor' },
  ENFERMEIRO: { label: 'others:util.nurseLabel', description: 'others:util.nurse' },
  PSICOLOGO: { label: 'others:util.psychologistLabel', description: 'others:util.psychologist' },
  PSICOLOGOOQ: { description: 'others:util.psychologistOQ' },
  NUTRICIONISTA: { label: 'others:util.nutritionistLabel', description: 'others:util.nutritionist' },
  DENTISTA: { label: 'others:util.dentistLabel', description: 'others:util.dentist' },
  FISIOTERAPEUTA: { label: 'others:util.physiotherapistLabel', description: 'others:util.physiotherapist' },
  FONOAUDIOLOGO: { label: 'others:util.speechLabel', description: 'others:util.speech' },
  ASSISTENTE_SOCIAL: {
    label: 'others:util.socialAssistantLabel',
    description: 'others:util.socialAssistant',
  },
  HEALTH_COACH: { label: 'others:util.healthCoachLabel', description: 'others:util.healthCoach' },
  ACADEMICO: { label: 'others:util.academicLabel' },
};

const textsOf = (code?: string): Texts => (code && Object.hasOwn(texts, code) && texts[code]) || {};

/** The name of a professional type. Empty if the code has no name. */
export function getSpecialistLabel(code?: string): string {
  const { label } = textsOf(code);
  return label ? t(label) : '';
}

/** The name of a professional type in the patient's language. The platform sends it in Portuguese only. */
export const nameOfType = (code?: string, name?: string): string | undefined =>
  (!isPortuguese && getSpecialistLabel(code)) || (name ?? undefined);

/** The one-line description of a professional type in the patient's language. The platform sends it in Portuguese only. */
export const descriptionOfType = (code?: string, line?: string): string | undefined =>
  (!isPortuguese && getSpecialistText(code)) || (line ?? undefined);

/** A one-line description of a professional type. */
export function getSpecialistText(code?: string, clinicId?: string): string {
  // The plans of this insurer cover no specialists.
  if (code === 'MEDICO' && isUbrel(clinicId)) return t('others:util.doctorUbrel');
  const { description } = textsOf(code);
  return description ? t(description) : '';
}
