import { ThemeAssets } from '@/core/brand';
import { homeView } from './homeView';

afterEach(() => jest.restoreAllMocks());

const operator = { flagHabilitarAgendamentoOperadora: true, flagPossuiAlgumServicoHabilitado: true };
const services = { flagPossuiAlgumServicoHabilitado: true };
const nothing = { idClinica: 1 };

it.each([
  ['the first load', 'velmora', null, { isLoading: true }, 'greeting loading'],
  ['a failed load', 'velmora', {}, {}, 'greeting unreachable'],
  ['the wait for the first answers', 'velmora', services, { isOpening: true }, 'greeting loading'],
  ['a refresh', 'velmora', services, { isLoading: true }, 'greeting title shown'],
  ['a clinic without services', 'velmora', nothing, {}, 'shown'],
  ['a clinic without services, of another brand', 'sanlo', nothing, {}, 'greeting shown'],
  ['a brand without configuration', 'orquilo', null, {}, 'greeting shown'],
  ['an operator, while it is unknown whether the patient is new', 'velmora', operator, {}, 'loading'],
  ['an operator and a new patient', 'velmora', operator, { hasFinishedAttendance: false }, 'shown'],
  [
    'an operator and a regular patient',
    'velmora',
    operator,
    { hasFinishedAttendance: true },
    'greeting shown',
  ],
  [
    'a regular patient who wants another professional',
    'velmora',
    operator,
    { hasFinishedAttendance: true, scheduleNewProfessional: true },
    'shown',
  ],
  [
    'an operator, of another brand',
    'sanlo',
    operator,
    { hasFinishedAttendance: false },
    'greeting title shown',
  ],
] as const)('blocks of the home screen for %s', (_, appType, clinic, known, expected) => {
  jest.replaceProperty(ThemeAssets, 'appType', appType);
  const view = homeView({ clinic, isLoading: false, scheduleNewProfessional: false, ...known });
  const { hasGreeting, hasHelpTitle, offers } = view;
  expect([hasGreeting && 'greeting', hasHelpTitle && 'title', offers].filter(Boolean).join(' ')).toBe(
    expected,
  );
});
