/** Where a shared screen was opened from: its `way` parameter. */
export const waysEnum = {
  WAITING_ROOM: 'waitingRoom',
  MEDICINES: 'medicines',
  SCHEDULED_APPOINTMENTS: 'ScheduledAppointmentsAttachments',
  HAS_NO_PREFERENCE: 'hasNoPreference',
  WAITING_ROOM_SCHEDULED: 'waitingRoomScheduled',
  SCHEDULED_FROM_HOME: 'scheduledFromHome',
  SCHEDULE_FINISHED: 'ScheduleFinished',
  PERMISSIONS_IMMEDIATE: 'PermissionsImmediate',
  PERMISSIONS_SCHEDULED: 'PermissionsScheduled',
  PROFILE: 'Profile',
  MULTIPROFILE: 'Multiprofile',
} as const;

export type Way = (typeof waysEnum)[keyof typeof waysEnum];

/** Statuses of the queue entry and of the call record, as the platform writes them. */
export const AttendanceStatus = {
  // With a space. The push message's "CHAMADA_ATIVA" is another code.
  CHAMADA_ATIVA: 'CHAMADA ATIVA',
  AGUARDANDO_ATEND: 'AGUARDANDO_ATENDIMENTO',
  ATENDI_INI: 'ATENDIMENTO_INICIADO',
  CHAMADA_INI: 'CHAMADA_INICIADA',
  CHAMADA_ENC: 'CHAMADA_ENCERRADA',
  CHAMADA_REINI: 'CHAMADA_REINICIADA',
  ATEND_CANC_MEDICO: 'ATENDIMENTO_CANCELADO_PELO_MEDICO',
  ATEND_CANC_ATRASO: 'ATENDIMENTO_CANCELADO_POR_ATRASO',
  ATEND_REAGEN: 'ATENDIMENTO_REAGENDADO_PELO_MEDICO',
  ATEND_CONC: 'ATENDIMENTO_CONCLUIDO',
  ATEND_CANC_PACIENTE: 'ATENDIMENTO_CANCELADO_PELO_PACIENTE',
} as const;

/** Codes of the reasons for which patients cancel. */
export const reasonsToCancel = {
  ESTOU_MELHOR: 'ESTOU_MELHOR',
  TENHO_COMPROMISSO: 'TENHO_OUTRO_COMPROMISSO',
  NAO_PRECISO_RETORNO: 'NAO_PRECISO_CONSULTA_RETORNO',
  AGENDEI_MAIS_PROXIMA: 'AGENDEI_CONSULTA_MAIS_PROXIMA',
  MARQUEI_PRESENCIAL: 'MARQUEI_CONSULTA_PRESENCIAL',
  ENCONTREI_MAIS_BARATA: 'ENCONTREI_CONSULTA_ONLINE_MAIS_BARATA',
  FOI_ENGANO: 'AGENDEI_POR_ENGANO',
  FIZ_PLANO_SAUDE: 'FIZ_PLANO_SAUDE',
  FUI_PARA_SUS: 'FUI_PARA_SUS',
} as const;
