import { portraits } from '@/assets/professionals/Portrait';
import { portraitFor } from './specialistAssets';

const { doctor, psychologist } = portraits;

it.each([
  ['a psychologist stays one in her call', 'PSICOLOGO', 'F', psychologist.woman],
  ['a man is drawn as a man', 'PSICOLOGO', 'M', psychologist.man],
  ['a call without a type comes from a doctor', undefined, 'M', doctor.man],
  ['a type that nobody knows yet is a doctor, whatever its name', 'constructor', undefined, doctor.woman],
])('%s', (_, type, sex, portrait) => {
  expect(portraitFor(type, sex)).toBe(portrait);
});
