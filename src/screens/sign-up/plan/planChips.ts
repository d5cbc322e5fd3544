import type { HealthPlan } from '@/core/api/signUp';
import { plainText } from '@/core/format/plainText';

const most = 8;

/** What a search offers: the first plans whose names hold the text, behind the one that is chosen already. */
export function planChips(plans: HealthPlan[], text: string, chosen?: HealthPlan): HealthPlan[] {
  const searched = plainText(text);
  const found = text === '' ? [] : plans.filter(({ nome }) => nome && plainText(nome).includes(searched));
  return withChosen(found.slice(0, most), chosen);
}

/** The same for operators, which the platform has searched. */
export const operatorChips = (found: HealthPlan[], chosen?: HealthPlan) =>
  withChosen(found, chosen).slice(0, most);

const withChosen = (found: HealthPlan[], chosen?: HealthPlan) =>
  chosen ? [chosen, ...found.filter(({ idClinica }) => idClinica !== chosen.idClinica)] : found;
