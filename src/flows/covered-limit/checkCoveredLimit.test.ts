import { showAlert } from '@/platform/alert';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { storeClinicConfig } from '@/store/slices/clinicConfig';
import { fakePlatform, ok, refuse } from '../../../test/fakePlatform';
import { checkCoveredLimit } from './checkCoveredLimit';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.useFakeTimers({ now: new Date(2026, 2, 5, 23, 30) });

const check =
  'GET P/atendimento/possui-limite?dataAgendamento=05-03-2026&tipoProfissional=PSICOLOGO&modoAtendimento=IMEDIATO';

beforeEach(() => {
  jest.mocked(showAlert).mockClear();
  store.dispatch(chosenClinicc({ paciente: { id: 7 } }, 'ana'));
});

it.each([
  ['covered', ok(true), 'confirmation', 'confirmation'],
  ['used up', ok(false), 'limitSheet', 'confirmation'],
  ['used up, sent as null', ok(null), 'limitSheet', 'confirmation'],
  ['to be paid', { httpStatus: 204, body: '' }, 'checkout', 'confirmation'],
])(
  'returns the next step, with and without private consultations, if the coverage is %s',
  async (_, reply, wherePaid, elsewhere) => {
    const platform = fakePlatform({ [check]: reply });
    store.dispatch(storeClinicConfig({ flagPermiteConsultaParticular: true }));
    expect(await checkCoveredLimit('PSICOLOGO')).toBe(wherePaid);
    store.dispatch(storeClinicConfig({}));
    expect(await checkCoveredLimit('PSICOLOGO')).toBe(elsewhere);
    expect(platform.log()).toEqual([`${check} ana`, `${check} ana`]);
    expect(showAlert).not.toHaveBeenCalled();
  },
);

it.each([
  ['a refusal', refuse(400, 'Plano suspenso.'), 'Plano suspenso.'],
  [
    'a refusal in the envelope alone',
    { httpStatus: 200, body: { status: 400, msg: 'Plano suspenso.' } },
    'Plano suspenso.',
  ],
  ['no connection', 'offline' as const, undefined],
  ['an error page', { httpStatus: 200, body: '<h1>Wi-Fi</h1>' }, undefined],
])('opens nothing and shows the reason after %s', async (_, reply, message) => {
  fakePlatform({ [check]: reply });
  expect(await checkCoveredLimit('PSICOLOGO')).toBe('nowhere');
  expect(jest.mocked(showAlert).mock.calls).toEqual([[{ title: message ?? expect.any(String) }]]);
});
