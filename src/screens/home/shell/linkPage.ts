export type LinkPage =
  | { kind: 'booking'; professionalTypeId: string }
  | {
      kind: 'appointments';
      params: { appointmentIdMagicLink?: string; index: number; isConfirmSchedule?: true };
    }
  | { kind: 'personalData' };

/** Returns the page that a link from an e-mail opens. `path` is the link's path, such as "avaliacao_123". */
export function linkPage(path: string): LinkPage | undefined {
  const parts = path.split('_');
  const [subject, second, third, action] = parts;
  if (subject === 'atendimento-agendado') {
    // The last part names a professional. It is ignored, because the patient chooses one again. The professional type
    // itself may contain the separator: "HEALTH_COACH".
    return { kind: 'booking', professionalTypeId: parts.slice(2, -1).join('_') };
  }
  if (subject === 'avaliacao') {
    return { kind: 'appointments', params: { appointmentIdMagicLink: second, index: 1 } };
  }
  if (action === 'cancelar') {
    return { kind: 'appointments', params: { appointmentIdMagicLink: third, index: 0 } };
  }
  if (action === 'confirmar-consulta') {
    return {
      kind: 'appointments',
      params: { appointmentIdMagicLink: third, isConfirmSchedule: true, index: 0 },
    };
  }
  if (subject === 'perfil') return { kind: 'personalData' };
}
