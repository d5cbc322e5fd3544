import { patientApi } from './client';
import type { Id } from './types';

type BillingAddress = Partial<
  Record<'bairro' | 'cep' | 'cidade' | 'complemento' | 'logradouro' | 'numero' | 'pais' | 'uf', string>
>;

type BookingPayment = {
  enderecoCobranca: BillingAddress;
  idPacienteCupom?: Id;
  idCartao?: Id;
  merchantOrderId: null;
  metodo: 'CARTAO_CREDITO';
  sintomas: string[];
  sintomasEvidentes: string[];
  tipoProfissional?: string;
};

/** An appointment as it is booked. */
export type ScheduledBookingRequest = {
  atendimento: {
    aps?: boolean;
    tipoProfissional?: string;
    idTriagem: string;
    /** "DD/MM/YYYY HH:mm", twice. */
    dataHoraAgendamento: string;
    dataHora: string;
    /** Missing where the platform finds somebody who is free. */
    idProfissional?: Id;
    cartaoConvenio: { id?: Id };
    loginMetricas: 'APP' | 'LOGIN_MAGICO_APP';
    agendamentoAtribuido?: boolean;
    origemAtendimentoMetricas: 'AGENDADO_APP' | 'FILA_APP';
    cupomDesconto?: string;
    /** Null for a free one. */
    pagamento: BookingPayment | null;
  };
  contato: { email?: string; celular?: string };
};

/** With the professional that the patient has chosen. The answer's `object` is the appointment's id. */
export const bookProfessional = (booking: ScheduledBookingRequest, token?: string) =>
  patientApi.post<Id>('/atendimento/novo/agendado/v2', booking, { token });

/** With anybody who is free then. */
export const bookAnybody = (booking: ScheduledBookingRequest, token?: string) =>
  patientApi.post<Id>('atendimento/novo/agendado/sem-profissional/v2', booking, { token });

/** Moves an appointment, named by its token, to another time ("DD/MM/YYYY HH:mm"). */
export const rescheduleAppointment = (move: { data: string; token: string }, token?: string) =>
  patientApi.post('/atendimento/reagendar', move, { token });
