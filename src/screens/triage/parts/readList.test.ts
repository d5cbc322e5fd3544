import { patientApi } from '@/core/api/client';
import { fakePlatform, ok, refuse } from '../../../../test/fakePlatform';
import { readList } from './readList';

it.each([
  ['a list', ok([{ id: 1 }]), [{ id: 1 }]],
  ['nothing, which counts as an empty list', ok(null), []],
  ['a refusal, which counts as an empty list', refuse(404), []],
  ['an outage, which is no answer', refuse(500), undefined],
  ['an object, which is no answer', ok({ erro: true }), undefined],
])('a catalogue that arrives as %s', async (_, reply, list) => {
  fakePlatform({ 'GET P/doencas': reply });
  expect(await readList(patientApi.get<unknown[]>('/doencas'))).toEqual(list);
});
