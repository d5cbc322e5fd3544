import { sendRenewing } from './renewal';
import { createClient } from './transport';

/** The part of the platform that belongs to the patient's app. */
export const patientApi = createClient('patient', sendRenewing);

/** The platform itself, from its root. */
export const apiBaseURL = createClient('platform', sendRenewing);
