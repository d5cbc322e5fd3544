import type { Id } from '@/core/api/types';

type NodeOf = (clinicId?: Id, patientId?: Id) => string;

/** The path of a patient's place in the immediate queue, in the realtime database. */
export const immediateNodeOf: NodeOf = (clinicId, patientId) =>
  `filaAtendimento/${clinicId}/imediato/${patientId}`;

/** The path of a patient's booked attendances of the day. Each is stored below it under its id. */
export const scheduledNodeOf: NodeOf = (clinicId, patientId) =>
  `filaAtendimento/${clinicId}/agendado/${patientId}`;
