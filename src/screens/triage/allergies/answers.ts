import { t } from '@/core/i18n';
import type { Answer } from '@/store/types';

const texts = 'home:triage.allergies';

export const allergyOptions = () => [
  { label: t(`${texts}.yes`), value: 'SIM' },
  { label: t(`${texts}.no`), value: 'NAO' },
  { label: t(`${texts}.iDontKnow`), value: 'NAO_SEI' },
];

// If the platform sends a code that the app does not know, the answer has no `value`. It is neither given nor blank.
export const isGiven = ({ value }: Answer) => Boolean(value);
export const isBlank = ({ value }: Answer) => value === '';
