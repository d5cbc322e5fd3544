import { findAttendance } from '../attendances';
import { fieldsOf } from '../http';
import { forEveryone, forPatients, ok, refuse } from './answers';

/** The video-integration server, which answers without the platform's envelope and asks for no session. */
const videoServer = forEveryone({
  'GET R/integration/vonage/acessos/:call': ({ params }, platform) =>
    platform.attendances.ofCall(params.call ?? '')
      ? {
          status: 200,
          body: {
            sessionId: params.call,
            tokenParticipante: platform.video.admit(params.call ?? '', 'patient'),
          },
        }
      : { status: 404 },

  // True once the call has ended.
  'GET R/integration/vonage/status/:call': ({ params }, platform) => {
    const hasEnded = platform.attendances.hasEnded(params.call ?? '');
    return hasEnded === undefined ? { status: 404 } : { status: 200, body: hasEnded };
  },
});

const duringCalls = forPatients({
  'POST P/atendimento/upload/anexo/:id': ({ patient, params, body }, platform) => {
    const { idAnexo, conteudoBase64, legenda, nomeExtensao } = fieldsOf(body);
    if (!conteudoBase64 || !legenda) return refuse(400, 'Escolha um arquivo e descreva o que ele é.');
    const file = {
      idAnexo: String(idAnexo),
      legenda: String(legenda),
      nomeExtensao: String(nomeExtensao),
      urlDownload: platform.files.keep(conteudoBase64, nomeExtensao),
    };
    const attendance = findAttendance(patient, params.id);
    return attendance && platform.attendances.attach(attendance.id, file)
      ? ok(null)
      : refuse(404, 'Esta consulta já terminou.');
  },

  'GET R/chamada/compartilhar/link/:session/:guest/true': ({ patient, params, origin }, platform) => {
    const { session = '', guest = '' } = params;
    return platform.attendances.ofCall(session)?.patient === patient
      ? ok(`${origin}/room/${session}?guest=${encodeURIComponent(guest)}`)
      : refuse(404, 'Esta consulta já terminou.');
  },
});

export const routes = { ...videoServer, ...duringCalls };
