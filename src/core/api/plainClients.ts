import { createClient, send } from './transport';

/**
 * Clients for requests that open a session or carry the token of a link. After a 401, the clients in `client.ts`
 * would repeat such a request with a new session of the patient in use, who may be another person.
 */
export const plainPatientApi = createClient('patient', send);
export const plainPlatformApi = createClient('platform', send);
