import { states } from '@/core/codes/states';
import type { TextKey } from '@/core/i18n';

type Choice = [text: TextKey, value: string];

const texts = 'auth:personalInformation';

export const sexes: Choice[] = [
  [`${texts}.feminine`, 'F'],
  [`${texts}.men`, 'M'],
  [`${texts}.notAnswer`, 'NAO_INFORMADO'],
  [`${texts}.another`, 'OUTRO'],
];

export const genders: Choice[] = [
  [`${texts}.cisgenderMan`, '1'],
  [`${texts}.cisgenderWoman`, '2'],
  [`${texts}.transWoman`, '3'],
  [`${texts}.transMan`, '4'],
  [`${texts}.noBinary`, '5'],
  [`${texts}.another`, '6'],
];

export const races: Choice[] = [
  [`${texts}.white`, '1'],
  [`${texts}.black`, '2'],
  [`${texts}.brown`, '3'],
  [`${texts}.yellow`, '4'],
  [`${texts}.indian`, '5'],
  [`${texts}.noInfo`, '6'],
];

export const nationalities: Choice[] = [
  [`${texts}.brazilian`, '1'],
  [`${texts}.foreign`, '2'],
];

export const stateOptions = states.map((state) => ({ label: state, value: state.toLowerCase() }));
