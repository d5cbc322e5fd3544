import { forEveryone, forPatients, ok, refuse } from './answers';

/** Endpoints of the video-integration server. They have no envelope and need no session. */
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

  // Answers true once the call has ended.
  'GET R/integration/vonage/status/:call': ({ params }, platform) => {
    const hasEnded = platform.attendances.hasEnded(params.call ?? '');
    return hasEnded === undefined ? { status: 404 } : { status: 200, body: hasEnded };
  },
});

const duringCalls = forPatients({
  'GET R/chamada/compartilhar/link/:session/:guest/true': ({ patient, params, origin }, platform) => {
    const { session = '', guest = '' } = params;
    return platform.attendances.ofCall(session)?.patient === patient
      ? ok(`${origin}/room/${session}?guest=${encodeURIComponent(guest)}`)
      : refuse(404, 'Esta consulta já terminou.');
  },
});

export const routes = { ...videoServer, ...duringCalls };
