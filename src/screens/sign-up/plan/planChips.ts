import type { HealthPlan } from '@/core/api/signUp';

const most = 8;

/** Accents, those that stand alone too. */
const marks = /[\u0300-\u036f^`\u00a8\u00af\u00b4\u00b7\u00b8]/g;

const plain = (text: string) => text.toLowerCase().normalize('NFD').replace(marks, '');

/** What a search offers: the first plans whose names hold the text, behind the one that is chosen already. */
export function planChips(plans: HealthPlan[], text: string, chosen?: HealthPlan): HealthPlan[] {
  const searched = plain(text);
  const found = text === '' ? [] : plans.filter(({ nome }) => nome && plain(nome).includes(searched));
  return withChosen(found.slice(0, most), chosen);
}

/** The same for operators, which the platform has searched. */
export const operatorChips = (found: HealthPlan[], chosen?: HealthPlan) =>
  withChosen(found, chosen).slice(0, most);

const withChosen = (found: HealthPlan[], chosen?: HealthPlan) =>
  chosen ? [chosen, ...found.filter(({ idClinica }) => idClinica !== chosen.idClinica)] : found;
