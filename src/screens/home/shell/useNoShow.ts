import { useEffect, useState } from 'react';
import { t } from '@/core/i18n';
import { showOutsideCall } from '@/flows/loading/showOutsideCall';
import { reservePaymentImmediate } from '@/flows/queue/enterQueue';
import { firebaseApp } from '@/platform/realtime';
import { store, useAppSelector } from '@/store';
import { selectClinicId, selectPatientId } from '@/store/slices/chosenClinic';
import { setIsNoShow } from '@/store/slices/noShow';
import { type NoShow, type NoShowKind, noShowKind } from './noShowKind';

/** Delay (ms) before the first check, so that the home screen loads first. */
const firstCheckDelay = 5000;

/** Delay (ms) before the notice closes. By then, the queue has opened the waiting room. */
const closingDelay = 3000;

type Notice = { patientId?: number; kind: NoShowKind; step: 'open' | 'entering' | 'closed' };

/** Reports whether the patient has missed a call, and lets them return to the queue. */
export function useNoShow() {
  const clinicId = useAppSelector(selectClinicId);
  const patientId = useAppSelector(selectPatientId);
  const [notice, setNotice] = useState<Notice>();

  useEffect(() => {
    if (clinicId === undefined || patientId === undefined) return;
    let known = '';
    const handleValue = (value: unknown) => {
      // The database sends the same value again after a reconnection, and the patient may have closed the notice.
      const text = JSON.stringify(value);
      if (!value || text === known) return;
      known = text;
      const kind = noShowKind(value as NoShow, Date.now());
      // While the patient returns to the queue, the button stays busy. A second tap would reserve a second payment.
      setNotice((present) => {
        const isEntering = present?.patientId === patientId && present.step === 'entering';
        return { patientId, kind, step: isEntering ? 'entering' : 'open' };
      });
    };
    let stop = () => {};
    const timer = setTimeout(() => {
      stop = firebaseApp.watchValue(`noshow/${clinicId}/${patientId}`, handleValue);
    }, firstCheckDelay);
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [clinicId, patientId]);

  // When an answer arrives, the notice may belong to another patient.
  const setStep = (step: Notice['step']) =>
    setNotice((present) => (present && present.patientId === patientId ? { ...present, step } : present));

  async function goBackIntoQueue() {
    setStep('entering');
    const entrance = await reservePaymentImmediate({ linkOrigin: 'LOGIN_MAGICO_APP' });
    if (entrance.kind === 'entered') {
      setTimeout(() => {
        setStep('closed');
        // The waiting room resets this when the platform has deleted its record of the missed call.
        if (selectPatientId(store.getState()) === patientId) store.dispatch(setIsNoShow(true));
      }, closingDelay);
      return;
    }
    setStep('open');
    if (entrance.kind === 'overtaken') return;
    showOutsideCall({ title: t('components:bottomTab.error'), message: entrance.reason });
  }

  const currentNotice = notice?.patientId === patientId && notice?.step !== 'closed' ? notice : undefined;
  return {
    kind: currentNotice?.kind,
    isEntering: currentNotice?.step === 'entering',
    goBackIntoQueue,
    close: () => setStep('closed'),
  };
}
