import { Alert } from 'react-native';
import { store } from '@/store';
import { selectAttachments, selectAttachmentsOfSchedule } from '@/store/slices/attachments';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { fakePlatform, ok, refuse } from '../../../test/fakePlatform';
import { shareAgain, shareFile, showPlatformFiles, takeBack } from './consultationFiles';

jest.mock('@/platform/pickers', () => ({ pickers: { readFile: async () => 'YQ==' } }));

const queue = { id: 90, isScheduled: false };
const upload = 'POST P/atendimento/upload/anexo/fila/90';
const removal = 'GET R/fila/atendimento/excluir/anexo/90/a';
const file = (idAnexo: string) => ({ idAnexo, legenda: idAnexo, uri: `file:///${idAnexo}` });
const later = <T>(answer: T) => new Promise<T>((done) => setTimeout(done, 20, answer));
const listed = (select = selectAttachments) =>
  select(store.getState()).map(({ idAnexo, loading, hasFailed }) => [
    idAnexo,
    loading ? 'sending' : hasFailed ? 'failed' : 'sent',
  ]);

let patient = 0;
beforeEach(() => {
  jest.spyOn(Alert, 'alert').mockClear();
  patient += 1;
  store.dispatch(chosenClinicc({ idDoPaciente: patient }, 'ana'));
});

it('each answer settles its own file, and only an accepted one counts', async () => {
  fakePlatform({ [upload]: [refuse(400), () => later(ok())] });
  const both = [shareFile(queue, file('a')), shareFile(queue, file('b'))];
  await both[0];
  expect(listed()).toEqual([
    ['a', 'failed'],
    ['b', 'sending'],
  ]);
  await both[1];
  expect(listed()[1]).toEqual(['b', 'sent']);
});

it('what was not sent stays when the queue brings another list, and can be sent again', async () => {
  const platform = fakePlatform({ [upload]: ['offline', ok()] });
  await shareFile(queue, file('a'));
  showPlatformFiles(queue, [{ idAnexo: 'b', loading: true }]);
  expect(listed()).toEqual([
    ['a', 'failed'],
    ['b', 'sent'],
  ]);
  await shareAgain(queue, 'a');
  expect(platform.sent[1]).toMatchObject({ token: 'ana', body: { legenda: 'a', conteudoBase64: 'YQ==' } });
  showPlatformFiles(queue, [{ idAnexo: 'b' }]);
  expect(listed()).toEqual([['b', 'sent']]);
});

it('the files of two appointments never mix', async () => {
  fakePlatform({});
  await shareFile({ id: 1, isScheduled: true }, file('a'));
  showPlatformFiles({ id: 2, isScheduled: true }, [{ codigoAnexo: 7 }]);
  showPlatformFiles({ id: 2, isScheduled: true }, []);
  expect(listed(selectAttachmentsOfSchedule)).toEqual([['a', 'failed']]);
});

it('a file leaves when the platform agrees, or when it never got there', async () => {
  fakePlatform({ [upload]: 'offline', [removal]: [refuse(500), ok()] });
  showPlatformFiles(queue, [{ idAnexo: 'a' }]);
  const [stored = {}] = selectAttachments(store.getState());
  expect(await takeBack(queue, stored)).toBe(false);
  expect(listed()).toHaveLength(1);
  expect(await takeBack(queue, stored)).toBe(true);
  await shareFile(queue, file('b'));
  expect(await takeBack(queue, selectAttachments(store.getState())[0] ?? {})).toBe(true);
  expect(listed()).toEqual([]);
});
