import type { ApsSurveyAnswers, ApsSurveyOption } from '@/core/api/types';

export type Level = 1 | 2 | 3;
/** `followUp`: whether the patient is being treated for the illness. Undefined until they have answered. */
export type Illness = ApsSurveyOption & { followUp?: boolean };
/** `quit`: whether a smoker wants to stop. Undefined until they have answered. */
export type Smoking = ApsSurveyOption & { quit?: boolean };

/** The answers so far, one for each step. */
export type Answers = {
  profession?: ApsSurveyOption;
  physicalActivity?: ApsSurveyOption;
  disease?: Illness[];
  smoke?: Smoking;
  ratingMentalHealth?: Level;
  physicalHealth?: ApsSurveyOption;
};

const steps = [
  'profession',
  'physicalActivity',
  'disease',
  'smoke',
  'ratingMentalHealth',
  'physicalHealth',
] as const;

export const stepCount = steps.length;

export type Progress = { step: number; answers: Answers };

/** Goes to a step and deletes the answers of all later ones. The rating begins at its best level. */
export function progressAt(step: number, answers: Answers): Progress {
  const kept = Object.fromEntries(steps.slice(0, step).map((name) => [name, answers[name]])) as Answers;
  if (steps[step - 1] === 'ratingMentalHealth') kept.ratingMentalHealth ??= 3;
  return { step, answers: kept };
}

export const yes = 'sim';
export const no = 'nao';

const isNone = ({ value }: ApsSurveyOption) => value === no;

/** Whether the patient can go on: the step has an answer, and so has its second question, if there is one. */
export function isAnswered({ step, answers }: Progress): boolean {
  const { disease = [], smoke } = answers;
  const name = steps[step - 1];
  if (!name || answers[name] === undefined) return false;
  if (name === 'disease')
    return disease.every((illness) => isNone(illness) || illness.followUp !== undefined);
  if (name === 'smoke') return smoke?.value !== yes || smoke.quit !== undefined;
  return true;
}

/** The choice after a tap on an option. A tap on the chosen option removes the choice. */
export const toggleOption = (before: ApsSurveyOption | undefined, option: ApsSurveyOption) =>
  before?.value === option.value ? undefined : option;

/**
 * "None" and illnesses exclude each other. An illness that is removed and chosen again has lost its second answer.
 */
export function toggleIllness(before: Illness[] = [], option: ApsSurveyOption): Illness[] | undefined {
  if (isNone(option) || before.some(isNone)) return [option];
  const others = before.filter(({ value }) => value !== option.value);
  if (others.length === before.length) return [...before, option];
  return others.length > 0 ? others : undefined;
}

export const withFollowUp = (illnesses: Illness[] = [], { value }: Illness, followUp: boolean) =>
  illnesses.map((illness) => (illness.value === value ? { ...illness, followUp } : illness));

export const withoutNoneOption = (illnesses: Illness[] = []) =>
  illnesses.filter((illness) => !isNone(illness));

/**
 * Removes the number that the platform writes before the name of an occupation, as in "2345-20 - Técnico". Hyphens
 * within the name disappear too.
 */
export const withoutNumber = (occupation: string) => occupation.replace(/[\d-]/g, '').trim();

/** The platform's codes for the answers about physical activity. */
const activities: Record<string, string> = {
  [yes]: 'SIM_EU_FACO',
  as_vezes: 'AS_VEZES',
  [no]: 'NAO_NAO_FACO',
};

/** The platform's codes for the levels of mental health. */
const levels = {
  1: 'SAUDE_MENTAL_MUITO_ABALADA',
  2: 'SAUDE_MENTAL_POUCO_ABALADA',
  3: 'BOA_SAUDE_MENTAL',
} satisfies Record<Level, string>;

/** The answers in the platform's format. Undefined if one is missing. */
export function formOf(answers: Answers): ApsSurveyAnswers | undefined {
  const { profession, physicalActivity, disease, smoke, ratingMentalHealth, physicalHealth } = answers;
  if (!profession || !physicalActivity || !disease || !smoke || !ratingMentalHealth || !physicalHealth)
    return;
  return {
    profession: { ...profession, name: withoutNumber(profession.label) },
    physicalActivity: activities[physicalActivity.value] ?? '',
    disease: disease.map((illness) => (isNone(illness) ? illness : { ...illness, name: illness.descricao })),
    smoke: smoke.value === yes,
    wantStopSmoking: smoke.quit === true,
    ratingMentalHealth: levels[ratingMentalHealth],
    physicalHealth,
  };
}
