import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { readRegistration } from '@/core/api/activation';
import { reasonOf } from '@/core/api/reasonOf';
import type { ActivationClinic } from '@/core/api/types';
import { ThemeAssets } from '@/core/brand';
import { useScreen } from '@/core/navigation';
import { ThemeContext } from '@/core/theme';
import { beginActivation } from './activation';

/** Loads what a clinic has on file about the patient, and starts the activation there. */
export function useClinicOpening(showFailure: (reason: string) => void) {
  const { navigation } = useScreen<'SelectClinic'>();
  const theme = use(ThemeContext);
  // For "orquilo", `changeColors` would replace the brand's colours with the base theme.
  const changeColors = ThemeAssets.appType === 'orquilo' ? () => {} : theme.changeColors;
  const [isOpening, setIsOpening] = useState(false);

  // Restores the default colours when the patient comes back from a clinic.
  const isInFront = useIsFocused();
  const requestDefaultColours = useEffectEvent(() => changeColors());
  useEffect(() => {
    if (isInFront) requestDefaultColours();
  }, [isInFront]);

  async function openClinic(clinic: ActivationClinic) {
    setIsOpening(true);
    changeColors(clinic.id);
    const answer = await readRegistration(clinic.idPaciente);
    setIsOpening(false);
    if (!navigation.isFocused()) return;
    if (answer.kind !== 'accepted' || !answer.object) return showFailure(reasonOf(answer));
    beginActivation(clinic, answer.object);
    navigation.navigate('BirthdayConfirmation');
  }

  return { isOpening, openClinic };
}
