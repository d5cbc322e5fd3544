import type { PartnerLab } from '@/core/api/types';
import { plainText } from '@/core/format/plainText';

/**
 * The text of the field for the chosen laboratories. A semicolon follows each name. Text after the last
 * semicolon is a search.
 */
export const textOf = (labs: PartnerLab[]) => labs.map(({ name }) => `${name}; `).join('');

export const searchIn = (text: string) => text.slice(text.lastIndexOf(';') + 1).trim();

export function chosenIn(text: string, labs: PartnerLab[]): PartnerLab[] {
  const names = new Set(
    text
      .split(';')
      .slice(0, -1)
      .map((name) => name.trim()),
  );
  return labs.filter(({ name }) => names.has(name.trim()));
}

/** The laboratories that match the search and are not chosen yet. */
export function suggestionsFor(text: string, labs: PartnerLab[]): PartnerLab[] {
  const search = plainText(searchIn(text));
  const chosen = chosenIn(text, labs);
  return labs.filter((lab) => plainText(lab.name).includes(search) && !chosen.includes(lab));
}
