import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { resetTriage, selectTriage, storeSymptoms, storeTriageFlowToken } from '@/store/slices/triage';
import { fakePlatform, ok } from '../../../test/fakePlatform';
import { saveSection } from './saveSection';
import { unsavedSections } from './sections';

jest.useFakeTimers();

it('keeps a corrected answer on the platform even if the first save is slower', async () => {
  store.dispatch(chosenClinicc({ idDoPaciente: 7 }, 'ana'));
  store.dispatch(resetTriage());
  store.dispatch(storeTriageFlowToken('t1'));
  const delays = [10_000, 1000];
  let kept: unknown;
  fakePlatform({
    async 'PUT P/triagem/t1'({ body }) {
      await new Promise((arrive) => setTimeout(arrive, delays.shift()));
      kept = body;
      return ok();
    },
  });
  const save = (descricao: string) => {
    store.dispatch(
      storeSymptoms({ symptoms: [{ id: 1, descricao }], strongSymptoms: [], symptomsIntensity: {} }),
    );
    return saveSection('SINTOMAS');
  };

  save('Tosse');
  const correction = save('Falta de ar');
  await jest.advanceTimersByTimeAsync(11_000);
  expect(await correction).toBe(true);
  expect(kept).toMatchObject({ sintomaTriagem: { sintomas: [{ descricao: 'Falta de ar' }] } });
  expect(unsavedSections(selectTriage(store.getState()))).toEqual([]);
});
