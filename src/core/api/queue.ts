import { patientApi } from './client';
import type { Id } from './types';

/** How the patient came into the app; who enters the queue says which of the link codes counts. */
type LoginOrigin = 'APP' | 'LOGIN_MAGICO' | 'LOGIN_MAGICO_APP';

export type Entry = {
  origin?: LoginOrigin;
  professionalType?: string;
  triageToken?: string;
  /** The whole record of the health-plan card that was chosen. */
  healthPlanCard?: object | null;
};

type FreeEntry = Entry & {
  symptoms?: { descricao?: string }[];
  strongSymptoms?: { descricao?: string }[];
  medicines?: { idMedicamento?: Id }[];
};

export type PaidEntry = Entry & { cardId?: Id | null; transactionId?: Id | null; coupon?: string };

const enter = (body: object, token?: string) =>
  patientApi.post<Id>('/atendimento/novo/imediato', body, { token });

const common = ({ origin, professionalType, triageToken, healthPlanCard }: Entry) => ({
  loginMetricas: origin,
  origemAtendimentoMetricas: 'FILA_APP',
  idTriagem: triageToken,
  tipoProfissional: professionalType,
  cartaoConvenio: { ...healthPlanCard },
});

/** Puts the patient into the queue; the answer's `object` is the entry's id, for its attachments. */
export const enterQueue = (entry: FreeEntry, token?: string) =>
  enter(
    {
      ...common(entry),
      sintomas: (entry.symptoms ?? []).map(({ descricao }) => descricao),
      sintomasEvidentes: (entry.strongSymptoms ?? []).map(({ descricao }) => descricao),
      medicamentos: (entry.medicines ?? []).map(({ idMedicamento }) => idMedicamento),
    },
    token,
  );

export const enterQueuePaid = (entry: PaidEntry, token?: string) =>
  enter(
    {
      ...common({
        ...entry,
        professionalType: entry.professionalType ?? '',
        triageToken: entry.triageToken ?? '',
      }),
      pagamento: {
        idCartao: entry.cardId,
        idTransacao: entry.transactionId ?? null,
        metodo: 'CARTAO_CREDITO',
      },
      cupomDesconto: entry.coupon,
    },
    token,
  );

/** The answer's `object` is the transaction that the queue entry then names, whatever the verdict. */
export const reserveQueuePayment = (
  { professionalType, cardId }: Pick<PaidEntry, 'professionalType' | 'cardId'>,
  token?: string,
) =>
  patientApi.post<Id>(
    'financeiro/reservar/pagamento/imediato',
    { tipoProfissional: professionalType, pagamento: { idCartao: cardId } },
    { token },
  );
