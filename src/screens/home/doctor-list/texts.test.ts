// Checks two texts of the home screen: the name in the greeting, read from the real store, and the
// line about files attached to a consultation. Jest hoists the mock above the imports, so the
// store already loads with the fake secure storage.
jest.mock('@/platform/secureStore', () => require('../../../../test/secureStore'));

import { store } from '@/store';
import { selectGreetingName } from '@/store/patientName';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { storeUserDetails } from '@/store/slices/userDetails';
import { attachedText } from './banners';

it.each([
  ['the first name', { nome: 'ANA SOUZA' }, {}, 'Ana'],
  ['the social name', { nome: 'Ana Souza' }, { nomeSocial: 'caio souza' }, 'Caio'],
  [
    'the social name before the details are there',
    { nome: 'Ana', paciente: { nomeSocial: 'Caio' } },
    {},
    'Caio',
  ],
])('greets by %s', (_, profile, details, name) => {
  // The store outlives a row, so each row sets both the profile and the details.
  store.dispatch(chosenClinicc(profile, 'token'));
  store.dispatch(storeUserDetails(details));
  expect(selectGreetingName(store.getState())).toBe(name);
});

it.each([
  ['12/05/2023 14:30:00', 'dia 12/05/2023 às 14:30.'],
  ['12/05/2023', 'dia 12/05/2023.'],
])('files from a consultation at %s', (dataHoraAtendimento, end) => {
  // A date without a time must also lose the "às" part.
  const news = { qtdAttachments: 1, attendanceId: 1, nomeProfissional: 'Der. Azu', dataHoraAtendimento };
  expect(attachedText(news)).toBe(`Der. Azu anexou arquivos para você sobre a consulta do ${end}`);
});
