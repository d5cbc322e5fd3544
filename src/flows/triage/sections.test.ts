import type { TriageSection } from '@/core/api/types';
import { store } from '@/store';
import { resetTriage, selectTriage, type TriageState } from '@/store/slices/triage';
import { withDetails } from './contactData';
import { contentOf, unsavedSections } from './sections';

const triageWith = (told: Partial<TriageState>): TriageState => {
  store.dispatch(resetTriage());
  return { ...selectTriage(store.getState()), ...told };
};
const fever = { id: 1, descricao: 'Febre' };
const section: TriageSection = 'SINTOMAS';
const accepted = { [section]: contentOf(section, triageWith({ symptoms: [fever] })) };

it.each<[string, Partial<TriageState>, TriageSection[]]>([
  ['nothing was told', {}, []],
  ['something stands there that was never sent', { symptoms: [fever] }, [section]],
  ['it was accepted as it stands', { symptoms: [fever], accepted }, []],
  ['it has changed since', { symptoms: [], accepted }, [section]],
  ['it was answered with nothing, which did not arrive', { accepted: { [section]: null } }, [section]],
])('what still has to be sent when %s', (_, told, expected) => {
  expect(unsavedSections(triageWith(told))).toEqual(expected);
});

it('whoever has no allergies sends none, also where some were on her record', () => {
  const told = { hasMedicationAllergy: { value: 'NAO' }, medicationAllergies: [{ nome: 'Penicilina' }] };
  expect(contentOf('ALERGIAS_MEDICAMENTO', triageWith(told))).toMatchObject({ alergiasMedicamentos: [] });
});

it('an answer whose code the app does not know is left out', () => {
  const content = contentOf('ALERGIAS_MEDICAMENTO', triageWith({ hasMedicationAllergy: {} }));
  expect(JSON.parse(JSON.stringify(content))).toEqual({
    alergiasMedicamentos: [],
    temAlergiaContrasteIodo: '',
    temAlergiaFrutosDoMar: '',
  });
});

it("the clinic's record completes what she has told, but never half an address", () => {
  const onFile = { telefoneCelular: '1', usuarioLogin: 'a@b.c', endereco: 'Rua A', cidade: 'Recife' };
  expect(withDetails({ celular: '2' }, onFile)).toMatchObject({
    celular: '2',
    email: 'a@b.c',
    endereco: 'Rua A',
    cidade: 'Recife',
  });
  expect(withDetails({ endereco: 'Rua B' }, onFile)).toMatchObject({ endereco: 'Rua B', cidade: '' });
});
