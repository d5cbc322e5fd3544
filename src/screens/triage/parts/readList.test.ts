import { patientApi } from '@/core/api/client';
import { fakePlatform, ok, refuse } from '../../../../test/fakePlatform';
import { readList } from './readList';

it.each([
  ['a list', ok([{ id: 1 }]), [{ id: 1 }]],
  ['none, which is an empty one', ok(null), []],
  ['a refusal, which is one as well', refuse(404), []],
  ['an outage', refuse(500), undefined],
  ['something else, which is no answer', ok({ erro: true }), undefined],
])('a catalogue that comes as %s', async (_, reply, list) => {
  fakePlatform({ 'GET P/doencas': reply });
  expect(await readList(patientApi.get<unknown[]>('/doencas'))).toEqual(list);
});
