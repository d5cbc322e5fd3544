import { appointmentInTheWay } from './corporateRule';
import { nothingYet, withPage } from './searchPages';

const corporate = (id: string, idEspecialidade: number, flagProfissionalCorporate = true) => ({
  id: 1,
  idEspecialidade,
  tipoProfissional: { id },
  flagProfissionalCorporate,
});

it.each([
  ['a doctor of the same specialty', corporate('MEDICO', 1), corporate('MEDICO', 1), true],
  ['a doctor of another specialty', corporate('MEDICO', 1), corporate('MEDICO', 2), false],
  ['a doctor outside the contract', corporate('MEDICO', 1), corporate('MEDICO', 1, false), false],
  ['an appointment outside the contract', corporate('MEDICO', 1, false), corporate('MEDICO', 1), false],
  ['any other nutritionist', corporate('NUTRICIONISTA', 1), corporate('NUTRICIONISTA', 2), true],
  ['a psychologist', corporate('PSICOLOGO', 1), corporate('PSICOLOGO', 1), false],
])('one appointment under the contract: %s', (_, appointment, professional, isInTheWay) => {
  expect(Boolean(appointmentInTheWay([appointment], professional))).toBe(isInTheWay);
});

it('pages follow each other until an empty one, and nobody stands in the list twice', () => {
  const first = withPage(nothingYet, 0, [{ id: 1 }, { id: 2 }]);
  const second = withPage(first, 1, [{ id: 2 }, { id: 3 }]);
  expect(second).toEqual({ entries: [{ id: 1 }, { id: 2 }, { id: 3 }], nextPage: 2, hasMore: true });
  expect(withPage(second, 2, [])).toEqual({ ...second, hasMore: false });
  expect(withPage(second, 0, [])).toMatchObject({ entries: [], hasMore: false });
});
