import { useEffect, useEffectEvent, useState } from 'react';
import { t } from '@/core/i18n';
import { preventGoBack, type ScreenNavigation, useOnceInFront, useScreen } from '@/core/navigation';
import { getInQueue, getInQueueWithoutPayment } from '@/flows/queue/enterQueue';
import { leaveTriage } from '@/flows/triage/leaveTriage';
import { showAlert } from '@/platform/alert';
import { store } from '@/store';
import { selectClinicData } from '@/store/slices/clinicConfig';
import { selectTriage } from '@/store/slices/triage';

/** Whether the checkout is directly below this screen. */
const isAboveCheckout = (navigation: ScreenNavigation<'ConfirmationAttendance'>) =>
  navigation.getState().routes.at(-2)?.name === 'TriagePayment';

type Step = 'ready' | 'entering' | 'entered';

/** Puts the patient into the queue. The app opens the next screen when the queue reports the new entry. */
export function useConfirmation() {
  const { navigation, params } = useScreen<'ConfirmationAttendance'>();
  const { fromTriage = false, hasPaymentHybridClinic = true, cupomDesconto, attendanceData } = params;
  const [step, setStep] = useState<Step>('ready');
  const [isLeaveQuestionOpen, setIsLeaveQuestionOpen] = useState(false);
  const [canReturnToCheckout, setCanReturnToCheckout] = useState(false);

  // After a refused payment, the patient can go back to the checkout and choose another card.
  const returnToCheckout = useEffectEvent(() => {
    if (step === 'ready' && canReturnToCheckout) navigation.pop();
  });
  useEffect(() => preventGoBack(navigation, () => returnToCheckout()), [navigation]);

  function enter() {
    const state = store.getState();
    const triage = selectTriage(state);
    const entry = {
      professionalType: triage.attendanceData.professionalTypeId ?? attendanceData?.professionalTypeId,
      healthPlanCard: triage.attendanceData.cnu,
      triageToken: triage.triageToken || undefined,
      linkOrigin: 'LOGIN_MAGICO',
    } as const;
    const isPaid = selectClinicData(state)?.flagPermiteConsultaParticular && hasPaymentHybridClinic;
    if (!isPaid) return getInQueueWithoutPayment(entry);
    return getInQueue({ ...entry, cardId: triage.paymentData.id, coupon: cupomDesconto });
  }

  async function handleConfirm() {
    if (step !== 'ready') return;
    setStep('entering');
    const entrance = await enter();
    // The button stays busy until the queue's new entry opens the guide. A second tap would create a second entry.
    if (entrance.kind === 'entered' || entrance.kind === 'overtaken') return setStep('entered');
    setStep('ready');
    tellFailure(entrance.reason);
  }

  const tellFailure = useOnceInFront((message: string) => {
    setCanReturnToCheckout(isAboveCheckout(navigation));
    showAlert({ title: t('home:confirmationAttendance.error'), message });
  });

  function handleBack() {
    if (step === 'entering') return;
    if (step === 'ready' && canReturnToCheckout) return navigation.pop();
    if (step === 'ready' && fromTriage) return setIsLeaveQuestionOpen(true);
    navigation.navigate('Home', { screen: 'BottomTabs' });
  }

  return {
    step,
    handleConfirm,
    handleBack,
    leaveQuestion: {
      visible: isLeaveQuestionOpen,
      closeModal: () => setIsLeaveQuestionOpen(false),
      exitTriage() {
        setIsLeaveQuestionOpen(false);
        leaveTriage(navigation);
      },
    },
  };
}
