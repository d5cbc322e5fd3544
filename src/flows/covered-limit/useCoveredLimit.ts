import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { RootRoutes } from '@/core/navigation';
import type { ProfessionalTypeParams } from '@/core/navigation/routes/attendance';
import { checkCoveredLimit } from './checkCoveredLimit';

type Attendance = ProfessionalTypeParams & { fromTriage: boolean };

/** Leads from the patient's data to the summary, or to the checkout if the health plan does not pay. */
export function useCoveredLimit({ professionalTypeId, professionalTypeLabel, fromTriage }: Attendance) {
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  const [step, setStep] = useState<'ready' | 'checking' | 'limitExceeded'>('ready');
  // The next screens show `professionalId` as the name of the professional type.
  const attendanceData = { professionalTypeId, professionalId: professionalTypeLabel };

  const openCheckout = () =>
    navigation.navigate('Home', { screen: 'TriagePayment', params: { attendanceData } });

  async function openNextStep() {
    if (step !== 'ready') return;
    setStep('checking');
    const next = await checkCoveredLimit(professionalTypeId);
    // The patient has left this screen meanwhile, so no other one may open.
    if (!navigation.isFocused()) return setStep('ready');
    setStep(next === 'limitSheet' ? 'limitExceeded' : 'ready');
    if (next === 'checkout') openCheckout();
    if (next === 'confirmation') {
      // If the health plan pays, the patient does not, even if the clinic takes payment for other consultations.
      const params = { fromTriage, attendanceData, hasPaymentHybridClinic: false };
      navigation.navigate('Home', { screen: 'ConfirmationAttendance', params });
    }
  }

  const setInvisible = () => setStep('ready');
  return {
    isChecking: step === 'checking',
    openNextStep,
    /** The props of the `LimitExceededModal` that the screen renders. */
    limitSheet: {
      isVisible: step === 'limitExceeded',
      setInvisible,
      goToCheckout() {
        openCheckout();
        setInvisible();
      },
    },
  };
}
