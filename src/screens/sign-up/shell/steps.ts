import { store } from '@/store';
import { setStep } from '@/store/slices/signup';

/** The steps in their order. The store keeps the number of a step, because the progress line counts with it. */
export const signUpSteps = [
  'document',
  'name',
  'birthday',
  'contact',
  'code',
  'planQuestion',
  'plan',
  'planNumber',
  'beneficiary',
  'review',
  'terms',
  'password',
] as const;

export type SignUpStep = (typeof signUpSteps)[number];

export const numberOf = (step: SignUpStep) => signUpSteps.indexOf(step) + 1;

/** Shows a step of the sign-up. */
export const goTo = (step: SignUpStep) => void store.dispatch(setStep({ step: numberOf(step) }));
