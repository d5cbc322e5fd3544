import { patientApi } from '@/core/api/client';
import { fakePlatform, ok, refuse } from '../../../../test/fakePlatform';
import { readList } from './readList';

it.each([
  ['returns the items of a list', ok([{ id: 1 }]), [{ id: 1 }]],
  ['returns an empty list if the answer is empty', ok(null), []],
  ['returns an empty list after a refusal', refuse(404), []],
  ['returns undefined after an outage', refuse(500), undefined],
  ['returns undefined if the answer is not a list', ok({ erro: true }), undefined],
])('%s', async (_, reply, list) => {
  fakePlatform({ 'GET P/doencas': reply });
  expect(await readList(patientApi.get<unknown[]>('/doencas'))).toEqual(list);
});
