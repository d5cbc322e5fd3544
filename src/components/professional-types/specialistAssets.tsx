import { View } from 'react-native';
import type { Drawing } from '@/assets/kit/Canvas';
import { Portrait, portraits } from '@/assets/professionals/Portrait';
import { defaultSexOf, Professional } from '@/assets/professionals/Professional';
import type { Profession } from '@/assets/professionals/people';
import { ThemedSvgImage } from '@/core/theme';

const professions: Record<string, Profession> = {
  MEDICO: 'doctor',
  ENFERMEIRO: 'nurse',
  PSICOLOGO: 'psychologist',
  PSICOLOGOOQ: 'partnerPsychologist',
  NUTRICIONISTA: 'nutritionist',
  DENTISTA: 'dentist',
  FISIOTERAPEUTA: 'physiotherapist',
  FONOAUDIOLOGO: 'speechTherapist',
  ASSISTENTE_SOCIAL: 'socialWorker',
  HEALTH_COACH: 'healthCoach',
  ACADEMICO: 'doctor',
  PSIQUIATRA: 'psychiatrist',
};

const sexes: Record<string, 'woman' | 'man'> = { F: 'woman', M: 'man' };

const professionOf = (id?: string): Profession =>
  (id && Object.hasOwn(professions, id) && professions[id]) || 'doctor';

/** The portrait for a professional type, in a small round frame. */
export function SpecialistPortrait({ id }: { id?: string }) {
  const profession = professionOf(id);
  return (
    <View style={{ overflow: 'hidden', borderRadius: 36 }}>
      <ThemedSvgImage svg={<Portrait profession={profession} sex={defaultSexOf(profession)} height={72} />} />
    </View>
  );
}

/** The partner's drawing is lower, because the brand's logo stands above it. */
const usualHeight = (id?: string) => (id === 'PSICOLOGOOQ' ? 102 : 140);

/**
 * The drawing of a professional type, in the brand's colours. `sex` is the platform's code for the professional,
 * once one is known.
 */
export function GetSpecialistAssets(id?: string, sex?: string, height = usualHeight(id)) {
  const profession = professionOf(id);
  return (
    <ThemedSvgImage svg={<Professional profession={profession} sex={sexes[sex ?? '']} height={height} />} />
  );
}

/** The portrait for a professional without a photo. */
export const portraitFor = (id?: string, sex?: string): Drawing =>
  portraits[professionOf(id)][sex === 'M' ? 'man' : 'woman'];
