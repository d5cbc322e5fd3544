import type { ScheduledBookingRequest } from '@/core/api/booking';
import type { RootState } from '@/store';
import { selectIsFromMagicLink } from '@/store/slices/fromMagicLinks';
import { selectScheduled } from '@/store/slices/scheduled';
import { selectUserDetails } from '@/store/slices/userDetails';

/** The date and time that the patient has chosen, as "DD/MM/YYYY HH:mm". */
export function chosenMoment(state: RootState) {
  const { date = '', schedule = '' } = selectScheduled(state).scheduleData;
  return `${date} ${schedule}`;
}

/** The request for the booking, from the data that the patient has entered step by step. */
export function bookingRequest(state: RootState): ScheduledBookingRequest {
  const { attendanceData, professionalData, paymentData, triageToken } = selectScheduled(state);
  const { professionalTypeId, hasPreference, hasPayment, aps, agendamentoAtribuido, cnu } = attendanceData;
  const patient = selectUserDetails(state);
  const moment = chosenMoment(state);
  return {
    atendimento: {
      aps,
      tipoProfissional: professionalTypeId,
      idTriagem: triageToken,
      dataHoraAgendamento: moment,
      dataHora: moment,
      idProfissional: professionalData.id,
      cartaoConvenio: { id: cnu?.id },
      loginMetricas: selectIsFromMagicLink(state) ? 'LOGIN_MAGICO_APP' : 'APP',
      agendamentoAtribuido,
      origemAtendimentoMetricas: hasPreference ? 'AGENDADO_APP' : 'FILA_APP',
      // A free booking must not contain what is left of an earlier visit to the checkout.
      cupomDesconto: (hasPayment && paymentData.coupon) || undefined,
      pagamento: hasPayment
        ? {
            enderecoCobranca: {
              bairro: patient.bairro,
              cep: patient.cep,
              cidade: patient.cidade,
              complemento: patient.complemento,
              logradouro: patient.endereco,
              numero: patient.numeroLogradouro,
              pais: patient.pais,
              uf: patient.uf,
            },
            idPacienteCupom: paymentData.couponId,
            idCartao: paymentData.id,
            merchantOrderId: null,
            metodo: 'CARTAO_CREDITO',
            sintomas: [],
            sintomasEvidentes: [],
            tipoProfissional: professionalTypeId,
          }
        : null,
    },
    contato: { email: patient.email, celular: patient.telefoneCelular },
  };
}
