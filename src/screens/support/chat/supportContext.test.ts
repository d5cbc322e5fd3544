import { supportContext } from './supportContext';

const device = {
  systemName: 'android',
  systemVersion: '14',
  appName: 'Clínica São José',
  appVersion: '4.12.1',
  model: 'SM-A125M',
  maker: null,
  appId: 'com.velmora.patient',
};
const deviceTags = [
  'nome_app_Clinica_Sao_Jose',
  'versao_4.12.1',
  'modelo_SM_A125M',
  'marca_',
  'bundleId_com.velmora.patient',
];
const contextOf = (profile: object, details: object) => {
  const { zendeskTags, message } = supportContext({ profile, details, device }, true);
  return { tags: JSON.parse(zendeskTags), message };
};

it('contains the data of a signed-in patient', () => {
  const profile = { nome: 'Ana "Nina" Prado', perfil: 'PACIENTE', clinica: { id: 420, nome: 'Norte & Sul' } };
  expect(contextOf(profile, { cpfFmt: '123.456.789-09', email: 'ana@example.com' })).toEqual({
    tags: [
      ...deviceTags,
      'tipo_usuario_paciente',
      'nome_clinica_Norte & Sul',
      'id_clinica_420',
      'nome_Ana "Nina" Prado',
      'cpf_123.456.789-09',
      'email_ana@example.com',
      'ambiente_logado',
    ],
    message:
      'PRINCIPAIS INFORMAÇÕES:||Perfil: Paciente|Nome: Ana "Nina" Prado|Email: ana@example.com|Cpf: 123.456.789-09|',
  });
});

it('contains only the device if nobody is signed in', () => {
  expect(contextOf({}, { email: '' })).toEqual({
    tags: [...deviceTags, 'ambiente_deslogado'],
    message: 'PRINCIPAIS INFORMAÇÕES:||Perfil: Paciente|',
  });
});
