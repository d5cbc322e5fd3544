import { useState } from 'react';
import { waitForDialogToClose } from '@/components/page/waitForDialogToClose';
import { checkCampaign } from '@/core/api/intake';
import { saveMobileNumber } from '@/core/api/patient';
import { reasonOf } from '@/core/api/reasonOf';
import { waysEnum } from '@/core/codes/attendance';
import { digitsOf } from '@/core/format/digitsOf';
import { t } from '@/core/i18n';
import { resetToTarget, useNavigationEffect, useScreen } from '@/core/navigation';
import { checkCoveredLimit } from '@/flows/covered-limit/checkCoveredLimit';
import { forPatient } from '@/flows/loading/forPatient';
import { getInQueueWithoutPayment } from '@/flows/queue/enterQueue';
import { changeRecord } from '@/flows/registration/changeRecord';
import { showAlert } from '@/platform/alert';
import { checkPermission } from '@/platform/permissions';
import { crashes } from '@/platform/telemetry';
import { store } from '@/store';
import { logCustomEvent } from '@/store/analytics';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';
import { cleanMedicine, selectIncludedMedicines } from '@/store/slices/medicines';
import { selectCheckedSimptoms, selectCheckedStrongSimptoms } from '@/store/slices/simptoms';
import { resetTriage, storeTriageAttendanceData } from '@/store/slices/triage';
import { getUserDetails, selectUserDetails } from '@/store/slices/userDetails';
import { isReadyForCall } from './isReadyForCall';

/**
 * The progress from the last question to the queue. `phone`, `free` and `limitExceeded` open a sheet. `checking`,
 * `entering` and `entered` show a loader.
 */
type Step = 'ready' | 'phone' | 'free' | 'limitExceeded' | 'checking' | 'entering' | 'entered';

/**
 * Checks everything that has to be settled before the queue: phone number, campaign, permissions, covered limit. Then
 * puts the patient into the queue.
 */
export function useQueueEntry() {
  const { navigation, params } = useScreen<'AttendanceAttachment'>();
  const { paymentData, isAsked = false } = params;
  const { professionalTypeId, professionalTypeLabel, cnu } = paymentData;
  const [step, setStep] = useState<Step>('ready');

  async function goFoward() {
    if (step !== 'ready') return;
    logCustomEvent('prosseguir_anexos_t');
    if (!selectUserDetails(store.getState()).telefoneCelular) return setStep('phone');
    setStep('checking');
    const answer = await forPatient((token) => checkCampaign(professionalTypeId, token));
    if (answer.kind === 'accepted' && answer.object?.consultaGratis === true) return setStep('free');
    if (answer.kind === 'accepted' || answer.kind === 'refused') return checkPermissions();
    setStep('ready');
    if (answer.kind === 'overtaken' || !navigation.isFocused()) return;
    showAlert({ title: reasonOf(answer) });
  }

  async function handleContactForm(phone: string) {
    setStep('checking');
    const [answer] = await Promise.all([
      changeRecord((token) => saveMobileNumber(digitsOf(phone), token)),
      waitForDialogToClose(),
    ]);
    if (answer.kind === 'accepted') {
      const state = store.getState();
      store.dispatch(getUserDetails(selectPatientId(state), selectClinicToken(state)));
      return checkPermissions();
    }
    setStep('ready');
    if (answer.kind === 'overtaken' || !navigation.isFocused()) return;
    showAlert({ title: t('home:attendanceAttachment.ops'), message: t('home:attendanceAttachment.error') });
  }

  async function checkPermissions() {
    const answers = await Promise.all((['camera', 'microphone', 'storage'] as const).map(readPermission));
    if (!navigation.isFocused()) return setStep('ready');
    if (isReadyForCall(answers)) return goToCheckout();
    setStep('ready');
    navigation.navigate('Access', { way: waysEnum.PERMISSIONS_IMMEDIATE, paymentData });
  }

  useNavigationEffect(() => {
    if (!isAsked) return;
    navigation.setParams({ isAsked: false });
    goToCheckout();
  }, [isAsked]);

  /**
   * Checks whether the health plan covers the consultation. Depending on the result, opens the checkout or enters the
   * queue.
   */
  async function goToCheckout() {
    setStep('checking');
    const next = await checkCoveredLimit(professionalTypeId);
    // A patient who has gone back in the meantime must not enter the queue.
    if (next === 'nowhere' || !navigation.isFocused()) return setStep('ready');
    if (next === 'limitSheet') return setStep('limitExceeded');
    if (next === 'checkout') return openCheckout();
    await joinQueue({ linkOrigin: 'LOGIN_MAGICO', healthPlanCard: cnu });
  }

  function openCheckout() {
    setStep('ready');
    // The checkout reads the triage from the store, where the data of another consultation may still be.
    store.dispatch(resetTriage());
    store.dispatch(storeTriageAttendanceData({ professionalTypeId, professionalTypeLabel, cnu }));
    const attendanceData = { professionalTypeId, professionalId: professionalTypeLabel };
    navigation.navigate('TriagePayment', { attendanceData });
  }

  async function handleFreeAttendace() {
    setStep('checking');
    await waitForDialogToClose();
    if (!navigation.isFocused()) return setStep('ready');
    await joinQueue({ linkOrigin: 'LOGIN_MAGICO_APP' });
  }

  async function joinQueue(
    entry: Pick<Parameters<typeof getInQueueWithoutPayment>[0], 'linkOrigin' | 'healthPlanCard'>,
  ) {
    setStep('entering');
    const state = store.getState();
    const entrance = await getInQueueWithoutPayment({
      ...entry,
      opensGuide: true,
      professionalType: professionalTypeId,
      symptoms: selectCheckedSimptoms(state),
      strongSymptoms: selectCheckedStrongSimptoms(state),
      medicines: selectIncludedMedicines(state),
    });
    if (entrance.kind === 'entered') {
      setStep('entered');
      store.dispatch(cleanMedicine());
      // The realtime queue may have reported the entry first and opened another screen.
      if (!navigation.isFocused()) return;
      const guide = { professionalTypeId, professionalTypeLabel, way: waysEnum.WAITING_ROOM };
      return resetToTarget({ name: 'AppointmentGuide', params: guide });
    }
    setStep('ready');
    if (entrance.kind === 'overtaken' || !navigation.isFocused()) return;
    const buttons = [{ text: t('home:attendanceAttachment.ok'), onPress: goHome }];
    showAlert({
      title: t('home:attendanceAttachment.ops'),
      message: entrance.reason,
      // Only a refusal leads to the home screen. After a lost answer, the patient keeps all answers and can retry.
      buttons: entrance.kind === 'refused' ? buttons : undefined,
    });
  }

  const goHome = () => navigation.navigate('Home', { screen: 'BottomTabs' });

  const close = () => setStep('ready');
  return {
    step,
    goFoward,
    phoneSheet: { isVisible: step === 'phone', setInvisible: close, handleContactForm },
    freeNotice: { isVisible: step === 'free', setInvisible: close, goForward: handleFreeAttendace },
    limitSheet: { isVisible: step === 'limitExceeded', setInvisible: close, goToCheckout: openCheckout },
  };
}

/** Treats a permission that can't be read as missing. Then the patient is asked for it, which does no harm. */
const readPermission = (name: Parameters<typeof checkPermission>[0]) =>
  checkPermission(name).catch((error) => {
    crashes.record(error, 'AttendanceAttachment - checkPermissions');
    return 'denied' as const;
  });
