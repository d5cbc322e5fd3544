import { buildNotice } from './noticeRecord';
import { type ReportedNotice, stepsForNotice } from './noticeSteps';

const metric = { kind: 'postMetric', callId: '7', token: 'abc' };
const call = { action: 'INICIAR_ATENDIMENTO', nomeProfissional: 'Dra. Lia' };

it.each<[sentence: string, platform: string, notice: ReportedNotice, steps: unknown[]]>([
  [
    'a notice of a call is counted, then opened with its data',
    'android',
    { foreground: false, data: { idChamada: '7', tokenPaciente: 'abc' } },
    [metric, { kind: 'open', data: { idChamada: '7', tokenPaciente: 'abc' } }],
  ],
  ['a notice without data leads nowhere', 'android', { foreground: false, title: 'Exame' }, []],
  [
    'a call that the patient opens on iOS rings, and only then opens',
    'ios',
    { foreground: false, data: { ...call, item: 'x' } },
    [
      { kind: 'ringNatively', professional: 'Dra. Lia' },
      { kind: 'open', data: 'x' },
    ],
  ],
  [
    'a call that comes while the app is in front does not ring',
    'ios',
    { foreground: true, data: call },
    [{ kind: 'open' }],
  ],
  [
    'a missed call has ended',
    'ios',
    { foreground: true, title: 'Chamada não atendida' },
    [{ kind: 'endNativeCalls' }],
  ],
])('%s', (_, platform, notice, steps) => {
  expect(stepsForNotice(notice, platform)).toEqual(steps);
});

it('posts a bare notice in the name of the app, loud enough to be seen', () => {
  expect(buildNotice(5, '', '', {}, {})).toMatchObject({
    id: 5,
    title: 'Velmora',
    message: '',
    playSound: false,
    vibration: 400,
    priority: 'high',
    importance: 'high',
    channelId: 'velmora_push_channel',
  });
});

it("keeps the patient's session and record out of what lies open on the phone", () => {
  const secret = { tokenPaciente: 'abc', dadosUsuario: '{"cpf":"1"}' };
  const notice = buildNotice(0, 'Exame', 'Pronto', {
    idChamada: '7',
    ...secret,
    data: { ...secret },
    item: JSON.stringify(secret),
  });

  expect(JSON.stringify(notice)).not.toMatch(/abc|cpf/);
  expect(notice.data).toEqual({ idChamada: '7', data: {} });
});
