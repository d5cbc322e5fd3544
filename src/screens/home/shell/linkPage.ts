export type LinkPage =
  | { kind: 'booking'; professionalTypeId: string }
  | {
      kind: 'appointments';
      params: { appointmentIdMagicLink?: string; index: number; isConfirmSchedule?: true };
    }
  | { kind: 'personalData' };

/** What a mailed link names by the path that it leaves for the home, such as "avaliacao_123". */
export function linkPage(path: string): LinkPage | undefined {
  const parts = path.split('_');
  const [subject, second, third, act] = parts;
  if (subject === 'atendimento-agendado') {
    // The last part names a professional, whom the patient chooses anew. A professional type may hold the sign
    // that divides the parts: "HEALTH_COACH".
    return { kind: 'booking', professionalTypeId: parts.slice(2, -1).join('_') };
  }
  if (subject === 'avaliacao') {
    return { kind: 'appointments', params: { appointmentIdMagicLink: second, index: 1 } };
  }
  if (act === 'cancelar') {
    return { kind: 'appointments', params: { appointmentIdMagicLink: third, index: 0 } };
  }
  if (act === 'confirmar-consulta') {
    return {
      kind: 'appointments',
      params: { appointmentIdMagicLink: third, isConfirmSchedule: true, index: 0 },
    };
  }
  if (subject === 'perfil') return { kind: 'personalData' };
}
