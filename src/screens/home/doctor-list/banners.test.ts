import { attachedText } from './banners';

it.each([
  ['12/05/2023 14:30:00', 'dia 12/05/2023 às 14:30.'],
  ['12/05/2023', 'dia 12/05/2023.'],
])('names the professional and the time of the consultation: %s', (dataHoraAtendimento, end) => {
  const news = { qtdAttachments: 1, attendanceId: 1, nomeProfissional: 'DER. AZU', dataHoraAtendimento };
  expect(attachedText(news)).toBe(`Der. Azu anexou arquivos para você sobre a consulta do ${end}`);
});

it.each([{ nomeProfissional: 'Der. Azu' }, { dataHoraAtendimento: '12/05/2023' }])(
  'shows a general text if only this is known: %o',
  (known) => {
    expect(attachedText({ qtdAttachments: 1, attendanceId: 1, ...known })).toBe(
      'Você possui anexos disponíveis em consultas recentes.',
    );
  },
);
