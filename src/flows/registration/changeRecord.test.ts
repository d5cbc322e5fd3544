import { saveMobileNumber } from '@/core/api/patient';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { fakePlatform, ok } from '../../../test/fakePlatform';
import { changeRecord } from './changeRecord';

jest.useFakeTimers();

it('sends a change when the one before it has been answered, but at once for another member of the family', async () => {
  const route = 'POST R/paciente/alterar/contatos';
  const platform = fakePlatform({
    [route]: () => new Promise((answer) => setTimeout(answer, 10_000, ok())),
  });
  const save = (phone: string) => changeRecord((token) => saveMobileNumber(phone, token));
  const sent = () => platform.sent.map(({ token, body }) => [token, body]);

  store.dispatch(chosenClinicc({ idDoPaciente: 7 }, 'beatriz'));
  save('wrong');
  save('right');
  store.dispatch(chosenClinicc({ idDoPaciente: 8 }, 'tomas'));
  save('his');
  await jest.advanceTimersByTimeAsync(9000);
  expect(sent()).toEqual([
    ['beatriz', { celular: 'wrong' }],
    ['tomas', { celular: 'his' }],
  ]);
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent()[2]).toEqual(['beatriz', { celular: 'right' }]);
});
