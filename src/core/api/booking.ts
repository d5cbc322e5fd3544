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

/** The request that books an appointment. */
export type ScheduledBookingRequest = {
  atendimento: {
    aps?: boolean;
    tipoProfissional?: string;
    idTriagem: string;
    /** "DD/MM/YYYY HH:mm". The platform needs the same value in both fields. */
    dataHoraAgendamento: string;
    dataHora: string;
    /** Missing if the platform chooses the professional. */
    idProfissional?: Id;
    cartaoConvenio: { id?: Id };
    loginMetricas: 'APP' | 'LOGIN_MAGICO_APP';
    agendamentoAtribuido?: boolean;
    origemAtendimentoMetricas: 'AGENDADO_APP' | 'FILA_APP';
    cupomDesconto?: string;
    /** Null for a free consultation. */
    pagamento: BookingPayment | null;
  };
  contato: { email?: string; celular?: string };
};

/** Books the professional that the patient has chosen. The answer's `object` is the appointment's id. */
export const bookProfessional = (booking: ScheduledBookingRequest, token?: string) =>
  patientApi.post<Id>('/atendimento/novo/agendado/v2', booking, { token });

/** Books any professional who is free at that time. */
export const bookAnyProfessional = (booking: ScheduledBookingRequest, token?: string) =>
  patientApi.post<Id>('atendimento/novo/agendado/sem-profissional/v2', booking, { token });

/** Moves an appointment, identified by its token, to another time ("DD/MM/YYYY HH:mm"). */
export const rescheduleAppointment = (move: { data: string; token: string }, token?: string) =>
  patientApi.post('/atendimento/reagendar', move, { token });
