import { ThemeAssets } from '@/core/brand';
import { isRegistrationComplete } from '@/flows/registration/missingData';
import { layoutOf, offeredServices } from './offers';

afterEach(() => jest.restoreAllMocks());

it('offers the services that are enabled and available, in the fixed order', () => {
  const service = (id: string, rest = {}) => ({ id, habilitado: true, atendimentoAgendado: true, ...rest });
  const clinic = {
    servicoHealthCoach: service('HEALTH_COACH'),
    servicoNutricao: service('NUTRICIONISTA', { habilitado: false }),
    servicoDentista: service('DENTISTA', { atendimentoAgendado: false }),
    servicoPsicologia: service('PSICOLOGO'),
    servicoMedico: service('MEDICO', { atendimentoAgendado: false, atendimentoImediato: true }),
  };

  expect(offeredServices(clinic).map(({ id }) => id)).toEqual(['MEDICO', 'PSICOLOGO', 'HEALTH_COACH']);
});

const regular = { hasFinishedAttendance: true };
const operator = { flagHabilitarAgendamentoOperadora: true, flagVlmPlus: true };

it.each([
  ['services', 'velmora', { flagPossuiAlgumServicoHabilitado: true }, {}, 'cards'],
  ['the well-being programme only', 'sanlo', { flagVlmPlus: true }, {}, 'cards'],
  ['nothing', 'velmora', {}, regular, 'operatorNotice'],
  ['an operator, for a new patient', 'velmora', operator, {}, 'operatorNotice'],
  ['an operator, for a regular patient', 'velmora', operator, regular, 'operatorChoice'],
  [
    'an operator, for a regular patient who wants another professional',
    'velmora',
    operator,
    { ...regular, scheduleNewProfessional: true },
    'operatorNotice',
  ],
  ['any clinic of the brand whose service has ended', 'orquilo', operator, {}, 'brand'],
] as const)('layout for %s', (_, appType, clinic, situation, layout) => {
  jest.replaceProperty(ThemeAssets, 'appType', appType);
  const known = { hasFinishedAttendance: false, scheduleNewProfessional: false, ...situation };
  expect(layoutOf(clinic, known)).toBe(layout);
});

const complete = {
  dataNascimento: '14/03/1988',
  sexo: 'F',
  email: 'ana@example.com',
  telefoneCelular: '(11) 98888-7777',
};

it.each([
  ['complete', 'everything', {}],
  ['incomplete', 'no birthday', { dataNascimento: '' }],
  ['incomplete', 'no e-mail', { email: undefined }],
  ['incomplete', 'a sex other than female or male', { sexo: 'OUTRO' }],
  ['incomplete', 'a number without the ninth digit', { telefoneCelular: '(11) 8888-7777' }],
  ['incomplete', 'no number', { telefoneCelular: undefined }],
])('counts as %s: a registration with %s', (verdict, _, change) => {
  expect(isRegistrationComplete({ ...complete, ...change })).toBe(verdict === 'complete');
});
