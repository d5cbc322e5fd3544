import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { Coupon } from '@/core/api/checkout';
import type { SavedCard } from '@/core/api/types';
import { dayOf } from '@/core/format/appointmentTime';
import { timeOfDay } from '@/core/format/timeOfDay';
import { useScreen } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectScheduled, storePaymentData } from '@/store/slices/scheduled';
import { amountText } from '../amounts';
import { Checkout } from '../Checkout';
import { DetailsBox } from '../DetailsBox';
import { PriceContainer } from '../PriceContainer';
import { useCoupon } from '../useCoupon';

/** Lets the patient choose a card before an appointment is booked. The card is sent with the booking. */
export default function SchedulePayment() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { navigation } = useScreen<'SchedulePayment'>();
  const { attendanceData, professionalData, scheduleData } = useAppSelector(selectScheduled);
  const { professionalTypeId, professionalTypeLabel, hasPreference } = attendanceData;
  const { date = '', schedule = '', period } = scheduleData;
  const [applied, setApplied] = useState<Coupon>();
  const coupon = useCoupon(applied, setApplied);

  function openConfirmation(card: SavedCard, amount?: number) {
    const price = amountText(amount);
    dispatch(storePaymentData({ ...card, price, couponId: applied?.id, coupon: applied?.code }));
    navigation.navigate('Confirmation');
  }

  return (
    <Checkout
      title={t('home:newScheduledAttendance.schedulePayment.payment')}
      heading={t('controls:paymentHeading')}
      onBack={navigation.goBack}
      consultation={{ professionalTypeId, professionalId: hasPreference ? professionalData.id : undefined }}
      coupon={coupon}
      priceAbove={(price) => <PriceContainer price={price} coupon={applied} />}
      details={
        <DetailsBox
          doctorImage={professionalData.urlFoto}
          doctorName={professionalData.nome}
          doctorArea={professionalTypeLabel}
          date={dayOf(`${date} ${schedule}`)}
          time={timeOfDay(schedule, period)}
        />
      }
      onPay={openConfirmation}
    />
  );
}
