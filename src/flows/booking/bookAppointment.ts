import { decided } from '@/core/api/answer';
import { bookAnybody, bookProfessional, type ScheduledBookingRequest } from '@/core/api/booking';
import type { Id } from '@/core/api/types';
import { t } from '@/core/i18n';
import { forPatient } from '@/flows/loading/forPatient';
import { showAlert } from '@/platform/alert';
import { orBooked } from './isBooked';

/** False: nobody has decided, and the patient has been told so. A refusal is for the caller to tell. */
export type BookingResult =
  { status: true; responseId: Id | null } | { status: false; responseId: null; msg?: string } | false;

const bookWith =
  (send: typeof bookProfessional) =>
  async (booking: ScheduledBookingRequest): Promise<BookingResult> => {
    const { dataHora: moment, idProfissional, tipoProfissional, pagamento } = booking.atendimento;
    const time = { moment, professionalId: idProfissional, professionalTypeId: tipoProfissional };
    const answer = await forPatient(async (token) =>
      orBooked(decided(await send(booking, token)), time, token),
    );
    switch (answer.kind) {
      case 'accepted':
        return { status: true, responseId: answer.object };
      case 'refused':
        return { status: false, responseId: null, msg: answer.msg };
      case 'overtaken':
        return false;
      default:
        showAlert({
          title: t('others:services.ops'),
          message: t(pagamento ? 'others:services.error' : 'auth:login.connectionProblem'),
        });
        return false;
    }
  };

export const paymentWithPreference = bookWith(bookProfessional);
export const paymentWithoutPreference = bookWith(bookAnybody);
