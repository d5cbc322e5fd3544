import { buildNotice } from './noticeRecord';
import { type ReportedNotice, stepsForNotice } from './noticeSteps';

const metric = { kind: 'postMetric', callId: '7', token: 'abc' };
const call = { action: 'INICIAR_ATENDIMENTO', nomeProfissional: 'Dra. Lia' };

it.each<[sentence: string, platform: string, notice: ReportedNotice, steps: unknown[]]>([
  [
    'reports a notice of a call to the platform, then opens its data',
    'android',
    { foreground: false, data: { idChamada: '7', tokenPaciente: 'abc' } },
    [metric, { kind: 'open', data: { idChamada: '7', tokenPaciente: 'abc' } }],
  ],
  ['does nothing for a notice without data', 'android', { foreground: false, title: 'Exame' }, []],
  [
    'on iOS, rings for a call whose notice was opened, then opens its data',
    'ios',
    { foreground: false, data: { ...call, item: 'x' } },
    [
      { kind: 'ringNatively', professional: 'Dra. Lia' },
      { kind: 'open', data: 'x' },
    ],
  ],
  [
    'does not ring for a call while the app is in front',
    'ios',
    { foreground: true, data: call },
    [{ kind: 'open' }],
  ],
  [
    'on iOS, ends the calls of the system after a missed call',
    'ios',
    { foreground: true, title: 'Chamada não atendida' },
    [{ kind: 'endNativeCalls' }],
  ],
])('%s', (_, platform, notice, steps) => {
  expect(stepsForNotice(notice, platform)).toEqual(steps);
});

it('gives an empty notice the name of the app and a high priority', () => {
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

it("removes the patient's session and record from a notice", () => {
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
