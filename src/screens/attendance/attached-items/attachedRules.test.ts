import { type Draft, mistakesIn } from './attachedRules';

const noDraft: Draft = { legenda: '', isExame: false };

const exam: Draft = { legenda: 'Hemograma', isExame: true };
const last = (key: string) => key.split('.').at(-1);

it.each<[string, Draft, string[]]>([
  ['refuses an empty caption', noDraft, ['captionIsMandatory']],
  ['accepts a caption of spaces', { ...noDraft, legenda: '  ' }, []],
  [
    'refuses a full stop in the caption',
    { ...noDraft, legenda: 'exame.pdf' },
    ['imageNameMustNotContainDots'],
  ],
  ['refuses an exam without a date', exam, ['dateIsMandatory']],
  ['refuses an exam whose date was deleted again', { ...exam, data: '' }, ['dateIsMandatory', 'invalidDate']],
  ['refuses a date that does not exist', { ...exam, data: '31/02/2026' }, ['invalidDate']],
  ['accepts an exam from today', { ...exam, data: '20/05/2026' }, []],
  ['refuses an exam from tomorrow', { ...exam, data: '21/05/2026' }, ['invalidDate']],
  ['ignores the date if the file is not an exam', { ...exam, isExame: false, data: '1' }, []],
])('%s', (_, draft, mistakes) => {
  const { legenda, data } = mistakesIn(draft, new Date(2026, 4, 20, 9));
  expect([...legenda, ...data].map(last)).toEqual(mistakes);
});
