import { type Answers, chosenIllnesses, formOf, isAnswered, placeAt, withFollowUp } from './answers';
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
  ['nothing chosen', 2, {}, false],
  ['an occupation has no second question', 1, complete, true],
  ['"none" has no second question either', 3, { disease: [none] }, true],
  ['one of two illnesses is still open', 3, { disease: [{ ...asthma, followUp: true }, lupus] }, false],
  ['both have their answer', 3, { disease: withFollowUp([asthma], asthma, false) }, true],
  ['whoever smokes is asked whether she wants to stop', 4, { smoke: option('sim') }, false],
  ['a no to that is an answer', 4, { smoke: { ...option('sim'), quit: false } }, true],
  ['whoever does not smoke goes on', 4, { smoke: option('nao') }, true],
])('going on: %s', (_, step, answers, expected) => {
  expect(isAnswered({ step, answers })).toBe(expected);
});

it('a step back keeps what lies behind and forgets what lies ahead', () => {
  const { answers } = placeAt(3, complete);
  expect(answers).toEqual({
    profession: complete.profession,
    physicalActivity: complete.physicalActivity,
    disease: complete.disease,
  });
  expect(placeAt(5, answers).answers.ratingMentalHealth).toBe(3);
  expect(placeAt(5, complete).answers.ratingMentalHealth).toBe(1);
});

it('"none" and illnesses replace each other, and an illness chosen anew is asked about anew', () => {
  const answered = withFollowUp([asthma, lupus], asthma, true);
  expect(chosenIllnesses(answered, none)).toEqual([none]);
  expect(chosenIllnesses([none], none)).toEqual([none]);
  expect(chosenIllnesses([none], asthma)).toEqual([asthma]);
  expect(chosenIllnesses(chosenIllnesses(answered, asthma), asthma)).toEqual([lupus, asthma]);
  expect(chosenIllnesses([asthma], asthma)).toBeUndefined();
});

it('the form has the platform’s words and whole records', () => {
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

it('occupations are found by text and number, and only ten are shown', () => {
  const catalogue = Array.from({ length: 30 }, (_, index) => option(index, `23${index} Técnico`));
  const occupations = searchable(catalogue);
  expect(offeredOccupations(occupations, '')).toEqual([]);
  expect(offeredOccupations(occupations, '', catalogue[4])).toEqual([catalogue[4]]);
  expect(offeredOccupations(occupations, '2329')).toEqual([catalogue[29]]);
  expect(offeredOccupations(occupations, 'TÉC')).toHaveLength(10);
  expect(offeredOccupations(occupations, 'tecnico')).toHaveLength(10);
});

it.each<[string, Partial<Parameters<typeof offeredIllnesses>[0]>, unknown[]]>([
  ['the chosen ones stand first', { chosen: [lupus] }, [lupus, none, asthma]],
  ['a search shows what it has found', { text: 'lúp', found: [lupus], chosen: [asthma] }, [lupus]],
  ['a search that finds nothing leaves the usual ones', { text: 'xyz' }, [none, asthma, lupus]],
  ['without a catalogue there is still "none"', { catalogue: undefined }, [none]],
  ['but not in a search', { catalogue: undefined, text: 'xyz' }, []],
])('illnesses: %s', (_, given, expected) => {
  const usual = { none, catalogue: [asthma, lupus], text: '', found: [] };
  expect(offeredIllnesses({ ...usual, ...given })).toEqual(expected);
});

it.each([
  [44, 100, 1],
  [45, 100, 2],
  [94, 100, 2],
  [95, 100, 3],
  [10, 0, 3],
])('%d on a track of %d is level %d', (position, width, level) => {
  expect(levelAt(position, width)).toBe(level);
});
