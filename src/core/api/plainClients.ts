import { createClient, send } from './transport';

/**
 * Clients for requests that open a session or carry a link's token. Those of `client.ts` repeat a request that
 * was answered 401 with a new session of the patient in use, who may be somebody else.
 */
export const plainPatientApi = createClient('patient', send);
export const plainPlatformApi = createClient('platform', send);
