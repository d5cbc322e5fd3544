import { sendRenewing } from './renewal';
import { createClient } from './transport';

/** Client for the part of the platform that belongs to the patient's app. */
export const patientApi = createClient('patient', sendRenewing);

/** Client for the whole platform, from its root. */
export const apiBaseURL = createClient('platform', sendRenewing);
