import { ThemeAssets } from '@/core/brand';
import { tabsFor } from './tabsFor';

afterEach(() => jest.restoreAllMocks());

const all = ['start', 'appointments', 'plus', 'support'];

it.each([
  ['a clinic that is not known yet', 'velmora', null, {}, ['start', 'appointments', 'support']],
  [
    'a clinic with nothing but the programme',
    'velmora',
    { flagVlmPlus: true },
    {},
    ['start', 'plus', 'support'],
  ],
  [
    'a clinic with the programme and services',
    'velmora',
    { flagVlmPlus: true, flagPossuiAlgumServicoHabilitado: true },
    {},
    all,
  ],
  [
    'a clinic with the programme, and an operator who books',
    'velmora',
    { flagVlmPlus: true, flagHabilitarAgendamentoOperadora: true },
    {},
    all,
  ],
  ['a clinic with nothing but the programme, of another brand', 'sanlo', { flagVlmPlus: true }, {}, all],
  ['a patient with a programme of their own', 'orquilo', {}, { acessoSMB: true }, all],
] as const)('tabs for %s', (_, appType, clinic, profile, tabs) => {
  jest.replaceProperty(ThemeAssets, 'appType', appType);
  expect(tabsFor(clinic, profile)).toEqual(tabs);
});
