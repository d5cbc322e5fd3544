import { t } from '@/core/i18n';
import type { Answer } from '@/store/types';

const texts = 'home:triage.allergies';

export const allergyOptions = () => [
  { label: t(`${texts}.yes`), value: 'SIM' },
  { label: t(`${texts}.no`), value: 'NAO' },
  { label: t(`${texts}.iDontKnow`), value: 'NAO_SEI' },
];

// An answer without any value has a code that the app does not know. It is neither given nor blank.
export const isGiven = ({ value }: Answer) => Boolean(value);
export const isBlank = ({ value }: Answer) => value === '';
