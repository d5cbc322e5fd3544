import { environment } from '@/core/environment';

/** The two roots of all REST addresses. */
export const roots = { patient: environment.patientApi, platform: environment.apiRoot };

/** The video-integration server. Requests to it don't use the clients of this folder. */
export const apiVonage = environment.videoApi;
export const apiKeyVonage = environment.videoKey;
export const apiKeyZendesk = environment.supportChatKey;
