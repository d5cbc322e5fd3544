import type { LabIntegrationStatus } from '@/core/api/types';
import { ownState } from '../ownState';
import type { Patient } from '../world';
import { forPatients, ok } from './answers';

/** What the patient has connected at the laboratories. */
const connectionOf = ownState((_: Patient): { status: LabIntegrationStatus } => ({ status: 'EMPTY' }));

export const routes = forPatients({
  'GET P/exames-laboratoriais/lirta/status-integracao': ({ patient }) => ok(connectionOf(patient)),
});
