import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { t } from '@/core/i18n';
import { useScreen } from '@/core/navigation';
import { useCoveredLimit } from '@/flows/covered-limit/useCoveredLimit';
import { ensureTriage } from '@/flows/triage/ensureTriage';
import { showAlert } from '@/platform/alert';
import { store, useAppDispatch } from '@/store';
import { selectTriage, storeShowNps } from '@/store/slices/triage';

/** Starts a triage, continues an unfinished one, or skips it. */
export function useTriageEntry() {
  const { navigation, params } = useScreen<'TriageWelcome'>();
  const dispatch = useAppDispatch();
  const { professionalTypeId = 'MEDICO', professionalTypeLabel } = params;
  const type = { professionalTypeId, professionalTypeLabel };
  const { isChecking, openNextStep, limitSheet } = useCoveredLimit({ ...type, fromTriage: true });
  const [step, setStep] = useState<'ready' | 'starting' | 'skipping'>('ready');

  useFocusEffect(useCallback(() => setStep('ready'), []));

  /**
   * Makes sure that the platform has a triage. Resolves to false if that fails, or if the patient has
   * left the screen.
   */
  async function prepare(busyStep: 'starting' | 'skipping') {
    setStep(busyStep);
    const isReady = await ensureTriage(type);
    setStep('ready');
    if (!navigation.isFocused()) return false;
    if (!isReady) {
      showAlert({
        title: t('home:triage.welcome.error'),
        message: t('home:triage.welcome.errorCreateTriage'),
      });
    }
    return isReady;
  }

  async function goForward() {
    if (!(await prepare('starting'))) return;
    const alreadyFilledTriage = selectTriage(store.getState()).fromResume;
    navigation.navigate('Home', { screen: 'Triage', params: { alreadyFilledTriage } });
  }

  async function handleSkipTriage() {
    if (!(await prepare('skipping'))) return;
    dispatch(storeShowNps(false));
    openNextStep();
  }

  return {
    isStarting: step === 'starting',
    isSkipping: step === 'skipping' || isChecking,
    goForward,
    handleSkipTriage,
    limitSheet,
    goHome: () => navigation.navigate('Home', { screen: 'BottomTabs' }),
  };
}
