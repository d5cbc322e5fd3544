import { patientApi } from './client';
import type { Id, SymptomRecord } from './types';

/** How the patient came into the app. The caller decides which of the two link codes applies. */
type LoginOrigin = 'APP' | 'LOGIN_MAGICO' | 'LOGIN_MAGICO_APP';

export type Entry = {
  origin?: LoginOrigin;
  professionalType?: string;
  triageToken?: string;
  /** The complete record of the chosen health-plan card. */
  healthPlanCard?: object | null;
};

type FreeEntry = Entry & {
  symptoms?: Pick<SymptomRecord, 'descricao'>[];
  strongSymptoms?: Pick<SymptomRecord, 'descricao'>[];
  medicines?: { idMedicamento?: Id }[];
};

export type PaidEntry = Entry & { cardId?: Id; transactionId?: Id | null; coupon?: string };

const enter = (body: object, token?: string) =>
  patientApi.post<Id>('/atendimento/novo/imediato', body, { token });

const common = ({ origin, professionalType, triageToken, healthPlanCard }: Entry) => ({
  loginMetricas: origin,
  origemAtendimentoMetricas: 'FILA_APP',
  idTriagem: triageToken,
  tipoProfissional: professionalType,
  cartaoConvenio: { ...healthPlanCard },
});

/** Puts the patient into the queue. The answer's `object` is the id of the entry, which attachments need. */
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

/** The answer's `object` is the transaction for the queue entry, even if the platform refuses. */
export const reserveQueuePayment = (
  { professionalType, cardId }: Pick<PaidEntry, 'professionalType' | 'cardId'>,
  token?: string,
) =>
  patientApi.post<Id>(
    'financeiro/reservar/pagamento/imediato',
    { tipoProfissional: professionalType, pagamento: { idCartao: cardId } },
    { token },
  );
