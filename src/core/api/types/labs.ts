/** "EMPTY": the patient has connected no laboratory yet. */
export type LabIntegrationStatus = 'EMPTY' | 'HOLDING' | 'ERROR' | 'UNAUTHORIZED' | 'SUCCESS';
