import { useEffect, useState } from 'react';
import { t } from '@/core/i18n';
import { showOutsideCall } from '@/flows/loading/showOutsideCall';
import { reservePaymentImmediate } from '@/flows/queue/enterQueue';
import { firebaseApp } from '@/platform/realtime';
import { store, useAppSelector } from '@/store';
import { selectClinicId, selectPatientId } from '@/store/slices/chosenClinic';
import { setIsNoShow } from '@/store/slices/noShow';
import { type NoShow, type NoShowForm, noShowForm } from './noShowForm';

/** Delay (ms) before the first check, so that the home screen loads first. */
const settlingTime = 5000;

/** Delay (ms) before the notice closes. By then, the queue has opened the waiting room. */
const farewellTime = 3000;

type Told = { patientId?: number; form: NoShowForm; step: 'open' | 'entering' | 'closed' };

/** Reports whether the patient has missed a call, and lets them return to the queue. */
export function useNoShow() {
  const clinicId = useAppSelector(selectClinicId);
  const patientId = useAppSelector(selectPatientId);
  const [told, setTold] = useState<Told>();

  useEffect(() => {
    if (clinicId === undefined || patientId === undefined) return;
    let known = '';
    const tell = (value: unknown) => {
      // The database sends the same value again after a reconnection, and the patient may have closed the notice.
      const text = JSON.stringify(value);
      if (!value || text === known) return;
      known = text;
      setTold({ patientId, form: noShowForm(value as NoShow, Date.now()), step: 'open' });
    };
    let stop = () => {};
    const settling = setTimeout(() => {
      stop = firebaseApp.watchValue(`noshow/${clinicId}/${patientId}`, tell);
    }, settlingTime);
    return () => {
      clearTimeout(settling);
      stop();
    };
  }, [clinicId, patientId]);

  // When an answer arrives, the notice may belong to another patient.
  const setStep = (step: Told['step']) =>
    setTold((present) => (present && present.patientId === patientId ? { ...present, step } : present));

  async function goBackIntoQueue() {
    setStep('entering');
    const entrance = await reservePaymentImmediate({ linkOrigin: 'LOGIN_MAGICO_APP' });
    if (entrance.kind === 'entered') {
      setTimeout(() => {
        setStep('closed');
        if (selectPatientId(store.getState()) === patientId) store.dispatch(setIsNoShow(true));
      }, farewellTime);
      return;
    }
    setStep('open');
    if (entrance.kind === 'overtaken') return;
    showOutsideCall({ title: t('components:bottomTab.error'), message: entrance.reason });
  }

  const own = told?.patientId === patientId && told?.step !== 'closed' ? told : undefined;
  return {
    form: own?.form,
    isEntering: own?.step === 'entering',
    goBackIntoQueue,
    close: () => setStep('closed'),
  };
}
