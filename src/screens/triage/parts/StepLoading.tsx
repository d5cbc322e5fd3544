import { useIsLate } from 'kairu-app-components/shared';
import { View } from 'react-native';
import { BusySign } from '@/components/loader/BusySign';
import { Page } from '@/components/page/Page';
import { useStepFrame } from '@/components/page/stepFrame';

/** Shown instead of a step while the patient's record loads. */
export function StepLoading() {
  // The loader appears only after 300 ms. If it disappeared at once, it would only flicker.
  const isLate = useIsLate(true, 300);
  return (
    <Page {...useStepFrame()}>
      <View style={{ flexGrow: 1, justifyContent: 'center' }}>{isLate && <BusySign />}</View>
    </Page>
  );
}
