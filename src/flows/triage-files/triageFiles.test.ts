import { Alert } from 'react-native';
import { pickers } from '@/platform/pickers';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { resetScheduled, storeAttendanceData } from '@/store/slices/scheduled';
import { resetTriage, storeTriageFlowToken } from '@/store/slices/triage';
import { fakePlatform, ok, refuse } from '../../../test/fakePlatform';
import { sliceOf } from './slices';
import { attachFile, removeFile, sendFile } from './triageFiles';

jest.mock('@/platform/pickers', () => ({ pickers: { readFile: jest.fn(async () => 'cmVhZA==') } }));

const upload = 'POST P/triagem/upload-anexo/t1';
const removal = (id: string) => `DELETE P/triagem/t1/anexo/excluir/${id}`;
const file = (idAnexo: string) => ({
  idAnexo,
  conteudoBase64: 'YQ==',
  legenda: idAnexo,
  uri: `file:///${idAnexo}`,
});
const later = <T>(answer: T) => new Promise<T>((done) => setTimeout(done, 20, answer));

const listed = () => {
  const { attachments, attachmentsUploaded } = sliceOf('triage');
  const isSent = (id: string) => attachmentsUploaded.some(({ idAnexo }) => idAnexo === id);
  return attachments.map(({ idAnexo, loading }) => [
    idAnexo,
    isSent(idAnexo) ? 'sent' : loading ? 'sending' : 'failed',
  ]);
};

beforeEach(() => {
  jest.spyOn(Alert, 'alert').mockClear();
  store.dispatch(chosenClinicc({ idDoPaciente: 7 }, 'ana'));
  store.dispatch(resetTriage());
  store.dispatch(resetScheduled());
  store.dispatch(storeTriageFlowToken('t1'));
});

it('sends several files at the same time, and keeps no content in the store', async () => {
  const platform = fakePlatform({ [upload]: [() => later(ok('a')), ok('b')] });
  const both = [attachFile('triage', file('a')), attachFile('triage', file('b'))];
  expect(listed()).toEqual([
    ['a', 'sending'],
    ['b', 'sending'],
  ]);
  await Promise.all(both);
  expect(listed()).toEqual([
    ['a', 'sent'],
    ['b', 'sent'],
  ]);
  expect(platform.sent[0]).toMatchObject({ token: 'ana', body: file('a') });
  expect(JSON.stringify(store.getState())).not.toContain('YQ==');
});

it.each([
  ['a lost connection', 'offline' as const],
  ['a refusal', refuse(400)],
  ['an empty answer', ok(null)],
])('marks a file as failed after %s, and reads and sends it again on request', async (_, reply) => {
  const platform = fakePlatform({ [upload]: [reply, ok('a')] });
  await attachFile('triage', file('a'));
  expect(listed()).toEqual([['a', 'failed']]);
  expect(Alert.alert).toHaveBeenCalledTimes(1);
  await sendFile('triage', 'a');
  expect(listed()).toEqual([['a', 'sent']]);
  expect(platform.sent[1]?.body).toMatchObject({ idAnexo: 'a', conteudoBase64: 'cmVhZA==' });
});

it('does not send a file that is gone from the phone', async () => {
  const platform = fakePlatform({ [upload]: 'offline' });
  await attachFile('triage', file('a'));
  jest.mocked(pickers.readFile).mockRejectedValueOnce(new Error());
  await sendFile('triage', 'a');
  expect(platform.sent).toHaveLength(1);
  expect(listed()).toEqual([['a', 'failed']]);
});

describe('while the triage is being created', () => {
  const create = 'POST P/triagem/MEDICO';
  const begin = () => store.dispatch(storeAttendanceData({ professionalTypeId: 'MEDICO' }));

  it('files wait for the triage, which is created once', async () => {
    const platform = fakePlatform({ [create]: () => later(ok({ id: 't1' })), [upload]: ok('a') });
    begin();
    await Promise.all([attachFile('scheduled', file('a')), attachFile('scheduled', file('b'))]);
    expect(platform.log()).toEqual([`${create} ana`, `${upload} ana`, `${upload} ana`]);
  });

  it('the file is sent with the session that was renewed meanwhile', async () => {
    const platform = fakePlatform({
      [create]: () => {
        store.dispatch(chosenClinicc({ idDoPaciente: 7 }, 'renewed'));
        return ok({ id: 't1' });
      },
      [upload]: ok('a'),
    });
    begin();
    await attachFile('scheduled', file('a'));
    expect(platform.log()).toContain(`${upload} renewed`);
  });

  it('nothing is sent without a triage, and the next try creates it', async () => {
    const platform = fakePlatform({ [create]: ['offline', ok({ id: 't1' })], [upload]: ok('a') });
    begin();
    await attachFile('scheduled', file('a'));
    expect(platform.log()).toEqual([`${create} ana`]);
    await sendFile('scheduled', 'a');
    expect(platform.log().slice(1)).toEqual([`${create} ana`, `${upload} ana`]);
  });

  it.each([
    ['another member of the family', () => store.dispatch(chosenClinicc({ idDoPaciente: 8 }, 'bia'))],
    ['another booking', () => store.dispatch(resetScheduled())],
  ])('no file is sent after a change to %s', async (_, change) => {
    const platform = fakePlatform({ [create]: () => later(ok({ id: 't1' })), [upload]: ok('a') });
    begin();
    const sending = attachFile('scheduled', file('a'));
    change();
    begin();
    await sending;
    expect(platform.log()).toEqual([`${create} ana`]);
    expect(sliceOf('scheduled').attachments).toEqual([]);
    expect(Alert.alert).not.toHaveBeenCalled();
  });
});

it('removes a sent file only when the platform has deleted it', async () => {
  fakePlatform({ [upload]: ok('a'), [removal('a')]: [refuse(500), ok()] });
  await attachFile('triage', file('a'));
  expect(await removeFile('triage', 'a')).toBe(false);
  expect(listed()).toEqual([['a', 'sent']]);
  expect(await removeFile('triage', 'a')).toBe(true);
  expect(listed()).toEqual([]);
});

it('removes a file at once during its upload, and deletes it on the platform', async () => {
  const platform = fakePlatform({ [upload]: () => later(ok('a')), [removal('a')]: ok() });
  const sending = attachFile('triage', file('a'));
  await later(0);
  expect(await removeFile('triage', 'a')).toBe(true);
  await sending;
  expect(listed()).toEqual([]);
  expect(platform.log()).toContain(`${removal('a')} ana`);
  expect(Alert.alert).not.toHaveBeenCalled();
});

it.each([
  ['has booked', () => store.dispatch(resetTriage()), 1],
  ['has changed to another profile', () => store.dispatch(chosenClinicc({ idDoPaciente: 8 }, 'caio')), 0],
])('reports a failed upload only to its own patient, who %s meanwhile', async (_, change, alerts) => {
  fakePlatform({ [upload]: () => later(refuse(500)) });
  const sending = attachFile('triage', file('a'));
  await later(0);
  change();
  await sending;
  expect(Alert.alert).toHaveBeenCalledTimes(alerts);
  expect(listed()).toEqual([]);
});
