import { counted } from 'kairu-app-components/shared';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { fakePlatform, ok, refuse } from '../../../test/fakePlatform';
import { initZendesk } from './initZendesk';

const products = 'GET R/profissional-saude/dashboard/perfis-atendimento/legacy';

it.each([
  ['two products', ok({ saas: true, redeVelmora: true }), 'produtos_saas_rede_velmora'],
  ['a brand of its own', ok({ saas: true, redeVelmora: true, whiteLabel: true }), 'produtos_whitelabel'],
  ['no products', ok({}), ''],
  ['unknown products', refuse(500, 'Erro interno.'), ''],
])('opens the chat with the right hints for a clinic with %s', async (_, reply, produtos) => {
  store.dispatch(chosenClinicc({ clinica: { id: 420 }, paciente: { id: 7 } }, 'ana'));
  fakePlatform({ [products]: reply });
  const open = jest.fn();
  await initZendesk(open);
  expect(open.mock.calls).toEqual([[{ produtos, altaPrioridade: true }]]);
});

it('opens the chat without a connection, and without priority for other clinics', async () => {
  store.dispatch(chosenClinicc({ clinica: { id: 421 }, paciente: { id: 7 } }, 'ana'));
  fakePlatform({ [products]: 'offline' });
  const open = jest.fn();
  await initZendesk(open);
  expect(open.mock.calls).toEqual([[{ produtos: '', altaPrioridade: false }]]);
});

it('does not open the chat over what the patient does by now', async () => {
  fakePlatform({ [products]: ok({}) });
  const open = jest.fn();
  const opening = initZendesk(open);
  const tap = counted(() => {});
  tap();
  await opening;
  expect(open).not.toHaveBeenCalled();
});
