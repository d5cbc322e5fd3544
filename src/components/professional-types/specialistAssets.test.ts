import { portraits } from '@/assets/professionals/Portrait';
import { portraitFor } from './specialistAssets';

const { doctor, psychologist } = portraits;

it.each([
  ['shows a woman for a female psychologist', 'PSICOLOGO', 'F', psychologist.woman],
  ['shows a man for a male psychologist', 'PSICOLOGO', 'M', psychologist.man],
  ['shows a doctor if there is no type', undefined, 'M', doctor.man],
  [
    'shows a doctor for an unknown type, even if an object has a property of that name',
    'constructor',
    undefined,
    doctor.woman,
  ],
])('%s', (_, type, sex, portrait) => {
  expect(portraitFor(type, sex)).toBe(portrait);
});
