import { type Answers, formOf, isAnswered, progressAt, toggleIllness, withFollowUp } from './answers';
import { levelAt } from './levelAt';
import { offeredIllnesses, offeredOccupations, searchable } from './offers';

const option = (value: number | string, label = String(value)) => ({ value, label });
const none = option('nao', 'Não tenho');
const [asthma, lupus] = [option(1, 'Asma'), option(2, 'Lúpus')];

const complete: Answers = {
  profession: { ...option(7, '2345-20 - Técnico-administrativo'), id: 7 } as Answers['profession'],
  physicalActivity: option('as_vezes'),
  disease: [{ ...lupus, descricao: 'Lúpus', followUp: false }],
  smoke: { ...option('sim'), quit: true },
  ratingMentalHealth: 1,
  physicalHealth: option(3, 'Regular'),
};

it.each<[string, number, Answers, boolean]>([
  ['no, without a choice', 2, {}, false],
  ['yes, because an occupation has no second question', 1, complete, true],
  ['yes, because "none" has no second question', 3, { disease: [none] }, true],
  [
    'no, if one of two illnesses has no second answer',
    3,
    { disease: [{ ...asthma, followUp: true }, lupus] },
    false,
  ],
  [
    'yes, if every illness has its second answer',
    3,
    { disease: withFollowUp([asthma], asthma, false) },
    true,
  ],
  ['no, because smokers still have to say whether they want to stop', 4, { smoke: option('sim') }, false],
  ['yes, if a smoker does not want to stop', 4, { smoke: { ...option('sim'), quit: false } }, true],
  ['yes, because non-smokers have no second question', 4, { smoke: option('nao') }, true],
])('whether the patient can go on: %s', (_, step, answers, expected) => {
  expect(isAnswered({ step, answers })).toBe(expected);
});

it('going back to a step keeps the answers up to it and deletes the later ones', () => {
  const { answers } = progressAt(3, complete);
  expect(answers).toEqual({
    profession: complete.profession,
    physicalActivity: complete.physicalActivity,
    disease: complete.disease,
  });
  expect(progressAt(5, answers).answers.ratingMentalHealth).toBe(3);
  expect(progressAt(5, complete).answers.ratingMentalHealth).toBe(1);
});

it('"none" and illnesses replace each other, and an illness that is chosen again loses its second answer', () => {
  const answered = withFollowUp([asthma, lupus], asthma, true);
  expect(toggleIllness(answered, none)).toEqual([none]);
  expect(toggleIllness([none], none)).toEqual([none]);
  expect(toggleIllness([none], asthma)).toEqual([asthma]);
  expect(toggleIllness(toggleIllness(answered, asthma), asthma)).toEqual([lupus, asthma]);
  expect(toggleIllness([asthma], asthma)).toBeUndefined();
});

it('sends the answers in the platform’s format, with whole records', () => {
  expect(formOf(complete)).toEqual({
    profession: { id: 7, value: 7, label: '2345-20 - Técnico-administrativo', name: 'Técnicoadministrativo' },
    physicalActivity: 'AS_VEZES',
    disease: [{ ...lupus, descricao: 'Lúpus', name: 'Lúpus', followUp: false }],
    smoke: true,
    wantStopSmoking: true,
    ratingMentalHealth: 'SAUDE_MENTAL_MUITO_ABALADA',
    physicalHealth: option(3, 'Regular'),
  });
  expect(formOf({ ...complete, disease: [none], smoke: option('nao') })).toMatchObject({
    disease: [none],
    smoke: false,
    wantStopSmoking: false,
  });
});

it('finds occupations by text and number, and shows ten at most', () => {
  const catalogue = Array.from({ length: 30 }, (_, index) => option(index, `23${index} Técnico`));
  const occupations = searchable(catalogue);
  expect(offeredOccupations(occupations, '')).toEqual([]);
  expect(offeredOccupations(occupations, '', catalogue[4])).toEqual([catalogue[4]]);
  expect(offeredOccupations(occupations, '2329')).toEqual([catalogue[29]]);
  expect(offeredOccupations(occupations, 'TÉC')).toHaveLength(10);
  expect(offeredOccupations(occupations, 'tecnico')).toHaveLength(10);
});

it.each<[string, Partial<Parameters<typeof offeredIllnesses>[0]>, unknown[]]>([
  ['the chosen ones come first', { chosen: [lupus] }, [lupus, none, asthma]],
  ['a search shows only its results', { text: 'lúp', found: [lupus], chosen: [asthma] }, [lupus]],
  ['a search without results shows the usual ones', { text: 'xyz' }, [none, asthma, lupus]],
  ['"none" is offered even without a catalogue', { catalogue: undefined }, [none]],
  [
    'a search without results and without a catalogue shows nothing',
    { catalogue: undefined, text: 'xyz' },
    [],
  ],
])('offered illnesses: %s', (_, given, expected) => {
  const usual = { none, catalogue: [asthma, lupus], text: '', found: [] };
  expect(offeredIllnesses({ ...usual, ...given })).toEqual(expected);
});

it.each([
  [44, 100, 1],
  [45, 100, 2],
  [94, 100, 2],
  [95, 100, 3],
  // The width is 0 until the track has been measured.
  [10, 0, 3],
])('position %d on a track of width %d is level %d', (position, width, level) => {
  expect(levelAt(position, width)).toBe(level);
});
