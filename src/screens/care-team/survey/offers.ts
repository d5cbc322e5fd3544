import type { ApsSurveyOption } from '@/core/api/types';

/** What stands below the field of an occupation: nothing before she types, and then only her choice. */
export function offeredOccupations(
  catalogue: readonly ApsSurveyOption[],
  text: string,
  chosen?: ApsSurveyOption,
): ApsSurveyOption[] {
  if (!text) return chosen ? [chosen] : [];
  const wanted = text.toLowerCase();
  return catalogue.filter(({ label }) => label.toLowerCase().includes(wanted)).slice(0, 10);
}

/** From so many letters on, the platform searches. */
export const shortestSearch = 3;

type Illnesses = {
  none: ApsSurveyOption;
  /** Missing while it could not be loaded. */
  catalogue?: readonly ApsSurveyOption[];
  text: string;
  found: readonly ApsSurveyOption[];
  chosen?: readonly ApsSurveyOption[];
};

/** The chosen ones stand first, unless she searches; a search that finds nothing leaves the usual ones. */
export function offeredIllnesses({
  none,
  catalogue,
  text,
  found,
  chosen = [],
}: Illnesses): ApsSurveyOption[] {
  const most = 9;
  const isSearching = text.length >= shortestSearch;
  if (isSearching && found.length > 0) return found.slice(0, most);
  if (isSearching) return catalogue ? [none, ...catalogue].slice(0, most) : [];
  const isOpen = ({ value }: ApsSurveyOption) => chosen.every((choice) => choice.value !== value);
  return [...chosen, ...[none, ...(catalogue ?? [])].filter(isOpen)].slice(0, most);
}
