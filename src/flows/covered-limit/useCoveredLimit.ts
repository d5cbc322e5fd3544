import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { RootRoutes } from '@/core/navigation';
import type { ProfessionalTypeParams } from '@/core/navigation/routes/attendance';
import { checkCoveredLimit } from './checkCoveredLimit';

type Attendance = ProfessionalTypeParams & { fromTriage: boolean };

/** The way from a patient's data to the summary, or to the checkout where her health plan does not pay. */
export function useCoveredLimit({ professionalTypeId, professionalTypeLabel, fromTriage }: Attendance) {
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  const [step, setStep] = useState<'ready' | 'checking' | 'limitExceeded'>('ready');
  const attendanceData = { professionalTypeId, professionalId: professionalTypeLabel };

  const openCheckout = () =>
    navigation.navigate('Home', { screen: 'TriagePayment', params: { attendanceData } });

  async function goOn() {
    if (step !== 'ready') return;
    setStep('checking');
    const next = await checkCoveredLimit(professionalTypeId);
    // Whoever has gone back meanwhile is not led on.
    if (!navigation.isFocused()) return setStep('ready');
    setStep(next === 'limitSheet' ? 'limitExceeded' : 'ready');
    if (next === 'checkout') openCheckout();
    if (next === 'confirmation') {
      // What the health plan covers is not paid, whatever else the clinic takes payment for.
      const params = { fromTriage, attendanceData, hasPaymentHybridClinic: false };
      navigation.navigate('Home', { screen: 'ConfirmationAttendance', params });
    }
  }

  const setInvisible = () => setStep('ready');
  return {
    isChecking: step === 'checking',
    goOn,
    /** For the `LimitExceededModal`, which the screen draws. */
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
