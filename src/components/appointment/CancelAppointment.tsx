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
  /** The entry of the list that the patient sees: no other appointment may be cancelled in its place. */
  appointment: Appointment;
  /** A mailed link asks her for a reason at once. */
  opensAtOnce?: boolean;
  onCancelled?: () => void;
  /** Whose patients cancel by themselves here. */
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
        idAttendance={idAtendimento ?? idPreFila}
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
