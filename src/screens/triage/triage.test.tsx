import { screen, userEvent, within } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import {
  resetTriage,
  selectTriage,
  storeSymptoms,
  storeTriageAttendanceData,
  storeTriageFlowToken,
} from '@/store/slices/triage';
import { storeUserDetails } from '@/store/slices/userDetails';
import { fakePlatform, ok, refuse } from '../../../test/fakePlatform';
import { inFront, openScreens, wait } from '../../../test/openScreens';
import Triage from './shell/Triage';
import TriageWelcome from './welcome/TriageWelcome';

jest.useFakeTimers({ now: new Date(2027, 1, 1, 12) });

const onFile = {
  usuarioLogin: 'ana@example.com',
  telefoneCelular: '(11) 91234-5678',
  endereco: 'Rua A',
  numeroLogradouro: '10',
  bairro: 'Centro',
  cidade: 'Recife',
  uf: 'PE',
};
const save = 'PUT P/triagem/t1';
const create = (type: string) => `POST P/triagem/${type}`;
const fever = { id: 1, descricao: 'Febre' };
const cough = { id: 2, descricao: 'Tosse' };
const asthma = { id: 3, descricao: 'Asma' };

const known = {
  'GET R/paciente/detalhar/7': ok(onFile),
  'GET P/sintomas/top/MEDICO': ok([cough, fever]),
  'GET P/doencas-triagem': ok([asthma]),
  'GET P/doencas': ok([]),
  'GET P/medicamentos': ok([]),
  'GET P/alergias': ok(null),
  'GET P/atendimento/possui-limite?dataAgendamento=01-02-2027&tipoProfissional=MEDICO&modoAtendimento=IMEDIATO':
    ok(true),
};

const press = async (name: string | RegExp) => {
  await userEvent.press(screen.getByRole('button', { name }));
  await wait(600);
};
const choose = async (group: string, role: 'radio' | 'checkbox', name: string) => {
  await userEvent.press(within(screen.getByLabelText(group)).getByRole(role, { name }));
  await wait(0);
};
const triage = () => selectTriage(store.getState());

beforeEach(() => {
  jest.spyOn(Alert, 'alert').mockClear();
  store.dispatch(chosenClinicc({ idDoPaciente: 7 }, 'ana'));
  store.dispatch(storeUserDetails(onFile));
  store.dispatch(resetTriage());
  store.dispatch(
    storeTriageAttendanceData({ professionalTypeId: 'MEDICO', professionalTypeLabel: 'Médico' }),
  );
});

describe('the entry', () => {
  const open = (professionalTypeId: string) =>
    openScreens({ TriageWelcome }, { name: 'TriageWelcome', params: { professionalTypeId } });

  it('goes on with the triage that was begun, and asks for none', async () => {
    store.dispatch(storeTriageFlowToken('t1'));
    const platform = fakePlatform(known);
    await open('MEDICO');
    await press('Iniciar triagem');
    expect(platform.sent).toEqual([]);
    expect(inFront()).toEqual(['Triage', { alreadyFilledTriage: false }]);
  });

  it('begins anew for another profession, with the card that was chosen for it', async () => {
    store.dispatch(storeTriageFlowToken('t1'));
    const cnu = { id: 4 };
    store.dispatch(storeTriageAttendanceData({ professionalTypeId: 'ENFERMEIRO', cnu }));
    const platform = fakePlatform({ ...known, [create('ENFERMEIRO')]: ok({ id: 't2' }) });
    await open('ENFERMEIRO');
    await press('Iniciar triagem');
    expect(platform.log()).toEqual([`${create('ENFERMEIRO')} ana`]);
    expect(triage()).toMatchObject({ triageToken: 't2', attendanceData: { cnu } });
  });

  it.each(['Iniciar triagem', 'Pular triagem'])(
    '"%s" can be tapped again after a lost answer',
    async (way) => {
      fakePlatform({ ...known, [create('MEDICO')]: ['offline', ok({ id: 't1' })] });
      await open('MEDICO');
      await press(way);
      expect(inFront()[0]).toBe('TriageWelcome');
      expect(Alert.alert).toHaveBeenCalled();
      await press(way);
      expect(inFront()[0]).not.toBe('TriageWelcome');
    },
  );
});

describe('the steps', () => {
  const open = async (routes: Parameters<typeof fakePlatform>[0], params = {}) => {
    store.dispatch(storeTriageFlowToken('t1'));
    const platform = fakePlatform({ ...known, [save]: ok(), ...routes });
    await openScreens({ Triage }, { name: 'Triage', params });
    return platform;
  };
  const saved = (platform: Awaited<ReturnType<typeof open>>) =>
    platform.sent.filter(({ route }) => route === save).map(({ body }) => body);

  it('lead from the address to the review, and what was told reaches the platform', async () => {
    const platform = await open({});
    expect(screen.getByText('Rua A 10 / Centro - Recife - PE')).toBeVisible();
    await press('Salvar e continuar');

    await press('Não me sinto bem');
    await choose('O que você está sentindo?', 'checkbox', 'Tosse');
    await choose('O que você está sentindo?', 'checkbox', 'Febre');
    await choose('Algum sintoma incomoda mais?', 'checkbox', 'Febre');
    await choose('Qual é a intensidade dos sintomas?', 'radio', 'Moderada');
    await press('Salvar e continuar');

    await press('Não');
    for (const question of [
      'Você tem alergia a algum medicamento?',
      'Você tem alergia a contraste ou iodo?',
      'Você tem alergia a frutos do mar?',
    ]) {
      await choose(question, 'radio', 'Não');
    }
    await press('Salvar e continuar');
    await press('Pular');

    expect(screen.getByText('Verifique os dados da triagem')).toBeVisible();
    await press('Enviar triagem médica');
    expect(saved(platform)).toMatchObject([
      { etapaTriagem: 'DADOS_CADASTRO', dadosPessoaisTriagem: { endereco: 'Rua A', uf: 'PE' } },
      {
        etapaTriagem: 'SINTOMAS',
        sintomaTriagem: {
          sintomas: [fever, cough],
          sintomasEvidentes: ['Febre'],
          intensidadeSintomas: 'MODERADA',
        },
      },
      { etapaTriagem: 'ALERGIAS_MEDICAMENTO', alergiaTriagem: { temAlergiaMedicamentos: 'NAO' } },
    ]);
    expect(inFront()[0]).toBe('ConfirmationAttendance');
    expect(triage().showNps).toBe(true);
  });

  it('what the review shows is saved before the triage is sent; without that it stays', async () => {
    store.dispatch(
      storeSymptoms({ symptoms: [fever], strongSymptoms: [], symptomsIntensity: { value: 'leve' } }),
    );
    const platform = await open(
      { [save]: [refuse(500, 'Tente mais tarde.'), ok()] },
      { alreadyFilledTriage: true },
    );
    await press('Enviar triagem médica');
    expect(jest.mocked(Alert.alert).mock.lastCall?.[1]).toBe('Tente mais tarde.');
    expect(inFront()[0]).toBe('Triage');
    await press('Enviar triagem médica');
    expect(saved(platform)).toHaveLength(2);
    expect(inFront()[0]).toBe('ConfirmationAttendance');
  });
});
