import { type ComponentProps, useEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import {
  ButtonCancelAppointment,
  type CancelHandle,
} from '@/components/cancellation/ButtonCancelAppointment';
import type { Appointment } from '@/core/api/types';
import { ThemeAssets } from '@/core/brand';
import { freeConsultation } from '@/core/codes/payments';
import { nameOfType } from '@/core/codes/specialistTexts';

type Props = Pick<ComponentProps<typeof ButtonCancelAppointment>, 'look' | 'goBack'> & {
  /** The entry of the list that the patient sees, so that no other appointment is cancelled by mistake. */
  appointment: Appointment;
  /** Opens the sheet of reasons at once, for a link from an e-mail. */
  opensAtOnce?: boolean;
  onCancelled?: () => void;
  /** Brands whose patients can cancel here. */
  brands?: (typeof ThemeAssets.appType)[];
  style?: StyleProp<ViewStyle>;
};

export function CancelAppointment({
  appointment,
  opensAtOnce = false,
  onCancelled,
  brands = ['velmora'],
  look,
  goBack,
  style,
}: Props) {
  const button = useRef<CancelHandle>(null);
  useEffect(() => {
    if (opensAtOnce) button.current?.press();
  }, [opensAtOnce]);

  if (!brands.includes(ThemeAssets.appType)) return null;
  const { idAtendimento, idPreFila, id, tipoProfissional } = appointment;
  return (
    <View style={style}>
      <ButtonCancelAppointment
        ref={button}
        look={look}
        scheduled
        goBack={goBack}
        cancelRedirect={onCancelled}
        idAttendance={idAtendimento}
        attendanceToken={idPreFila}
        idProtocol={id}
        professionalTypeId={tipoProfissional?.id}
        professionalTypeLabel={nameOfType(tipoProfissional?.id, tipoProfissional?.descricao)}
        professionalName={appointment.nomeProfissional}
        professionalImg={appointment.urlFoto}
        professionalId={appointment.idProfissional}
        paymentMethod={appointment.pagamento?.metodoPagamento || freeConsultation}
        noServiceAttendanceInfo={appointment}
      />
    </View>
  );
}
