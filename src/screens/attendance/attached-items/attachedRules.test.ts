import { type Draft, mistakesIn } from './attachedRules';

const noDraft: Draft = { legenda: '', isExame: false };

const exam: Draft = { legenda: 'Hemograma', isExame: true };
const last = (key: string) => key.split('.').at(-1);

it.each<[string, Draft, string[]]>([
  ['nothing written', noDraft, ['captionIsMandatory']],
  ['blanks only', { ...noDraft, legenda: '  ' }, []],
  ['a point in the caption', { ...noDraft, legenda: 'exame.pdf' }, ['imageNameMustNotContainDots']],
  ['an exam without a date', exam, ['dateIsMandatory']],
  ['a date that was erased again', { ...exam, data: '' }, ['dateIsMandatory', 'invalidDate']],
  ['a day that no month has', { ...exam, data: '31/02/2026' }, ['invalidDate']],
  ['today', { ...exam, data: '20/05/2026' }, []],
  ['tomorrow', { ...exam, data: '21/05/2026' }, ['invalidDate']],
  ['a date of what is no exam', { ...exam, isExame: false, data: '1' }, []],
])('%s', (_, draft, mistakes) => {
  const { legenda, data } = mistakesIn(draft, new Date(2026, 4, 20, 9));
  expect([...legenda, ...data].map(last)).toEqual(mistakes);
});
