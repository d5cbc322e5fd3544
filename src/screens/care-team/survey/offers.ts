import type { ApsSurveyOption } from '@/core/api/types';
import { plainText } from '@/core/format/plainText';

/** Some thousands of occupations are made ready once, not at each letter. */
export const searchable = (catalogue: readonly ApsSurveyOption[]) =>
  catalogue.map((option) => ({ option, name: plainText(option.label) }));

/** What stands below the field of an occupation: nothing before she types, and then only her choice. */
export function offeredOccupations(
  occupations: ReturnType<typeof searchable>,
  text: string,
  chosen?: ApsSurveyOption,
): ApsSurveyOption[] {
  if (!text) return chosen ? [chosen] : [];
  const wanted = plainText(text);
  return occupations
    .filter(({ name }) => name.includes(wanted))
    .slice(0, 10)
    .map(({ option }) => option);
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
