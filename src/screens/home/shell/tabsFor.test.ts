import { ThemeAssets } from '@/core/brand';
import { tabsFor } from './tabsFor';

afterEach(() => jest.restoreAllMocks());

const all = ['start', 'appointments', 'plus', 'support'];

it.each([
  ['a clinic that is not known yet', 'velmora', null, {}, ['start', 'appointments', 'support']],
  ['nothing but the programme', 'velmora', { flagVlmPlus: true }, {}, ['start', 'plus', 'support']],
  [
    'the programme and services',
    'velmora',
    { flagVlmPlus: true, flagPossuiAlgumServicoHabilitado: true },
    {},
    all,
  ],
  [
    'the programme, and an operator who books',
    'velmora',
    { flagVlmPlus: true, flagHabilitarAgendamentoOperadora: true },
    {},
    all,
  ],
  ['nothing but the programme, elsewhere', 'sanlo', { flagVlmPlus: true }, {}, all],
  ['a programme that the patient herself has', 'orquilo', {}, { acessoSMB: true }, all],
] as const)('%s', (_, appType, clinic, profile, tabs) => {
  jest.replaceProperty(ThemeAssets, 'appType', appType);
  expect(tabsFor(clinic, profile)).toEqual(tabs);
});
