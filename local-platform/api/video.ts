import { forEveryone } from './answers';

/** The video-integration server, which answers without the platform's envelope and asks for no session. */
export const routes = forEveryone({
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
  'GET R/integration/vonage/status/:call': ({ params }, platform) => ({
    status: 200,
    body: platform.attendances.ofCall(params.call ?? '')?.attendance.stage !== 'open',
  }),
});
