import { environment } from '@/core/environment';

/** The two roots that every request starts from. */
export const roots = { patient: environment.patientApi, platform: environment.apiRoot };

/** The video-integration server, which the call screens ask without the clients of this folder. */
export const apiVonage = environment.videoApi;
export const apiKeyVonage = environment.videoKey;
export const apiKeyZendesk = environment.supportChatKey;
