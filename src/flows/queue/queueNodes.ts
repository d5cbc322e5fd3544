import type { Id } from '@/core/api/types';

type NodeOf = (clinicId?: Id, patientId?: Id) => string;

/** Where the realtime database keeps a patient's place in the queue. */
export const immediateNodeOf: NodeOf = (clinicId, patientId) =>
  `filaAtendimento/${clinicId}/imediato/${patientId}`;

/** The same for her booked attendances of the day, each below its id. */
export const scheduledNodeOf: NodeOf = (clinicId, patientId) =>
  `filaAtendimento/${clinicId}/agendado/${patientId}`;
