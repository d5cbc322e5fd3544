import { showAlert } from '@/platform/alert';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { fakePlatform, ok, refuse } from '../../../test/fakePlatform';
import { initZendesk } from './initZendesk';

jest.mock('@/platform/secureStore', () => require('../../../test/secureStore'));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

const products = 'GET R/profissional-saude/dashboard/perfis-atendimento/legacy';

it.each([
  ['two products', ok({ saas: true, redeVelmora: true }), 'produtos_saas_rede_velmora'],
  ['a brand of its own', ok({ saas: true, redeVelmora: true, whiteLabel: true }), 'produtos_whitelabel'],
  ['none', ok({}), ''],
  ['a platform that does not say', refuse(500, 'Erro interno.'), ''],
])('the chat opens for a clinic with %s', async (_, reply, produtos) => {
  store.dispatch(chosenClinicc({ clinica: { id: 420 }, paciente: { id: 7 } }, 'ana'));
  fakePlatform({ [products]: reply });
  const open = jest.fn();
  await initZendesk(open);
  expect(open.mock.calls).toEqual([[{ produtos, altaPrioridade: true }]]);
});

it('without a connection, the patient is told so', async () => {
  fakePlatform({ [products]: 'offline' });
  const open = jest.fn();
  await initZendesk(open);
  expect(open).not.toHaveBeenCalled();
  expect(showAlert).toHaveBeenCalledTimes(1);
});
