import type { ScheduledBookingRequest } from '@/core/api/booking';
import type { RootState } from '@/store';
import { selectIsFromMagicLink } from '@/store/slices/fromMagicLinks';
import { selectScheduled } from '@/store/slices/scheduled';
import { selectUserDetails } from '@/store/slices/userDetails';

/** "DD/MM/YYYY HH:mm", as the patient has chosen it. */
export function chosenMoment(state: RootState) {
  const { date = '', schedule = '' } = selectScheduled(state).scheduleData;
  return `${date} ${schedule}`;
}

/** The booking as the patient has put it together, step by step. */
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
      // What is left of an earlier visit to the checkout belongs to no free booking.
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
