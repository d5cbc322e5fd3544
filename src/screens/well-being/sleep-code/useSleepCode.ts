import { useEffect, useEffectEvent, useState } from 'react';
import { readSleepCode } from '@/core/api/wellBeing';
import { useOnceInFront, useScreen } from '@/core/navigation';
import { forPatient } from '@/flows/loading/forPatient';
import { useAppDispatch } from '@/store';
import { redirectScreenError } from '@/store/slices/redirectScreenError';

/** How long (ms) after opening the screen the code is requested. A patient who leaves sooner requests none. */
const requestDelayMs = 200;

export type SleepCode = { code: string; link: string };

/** The code that unlocks the sleep programme. Undefined while it is loading. */
export function useSleepCode(): SleepCode | undefined {
  const { navigation } = useScreen<'Noctali'>();
  const dispatch = useAppDispatch();
  const [sleepCode, setSleepCode] = useState<SleepCode>();

  const goBackWithError = useOnceInFront(() => {
    dispatch(redirectScreenError(true));
    navigation.goBack();
  });

  const loadCode = useEffectEvent(async () => {
    const reply = await forPatient(readSleepCode);
    if (reply.kind === 'overtaken') return;
    if (reply.kind === 'unanswered') return goBackWithError(undefined);
    const { coupon, redirect_link } = (reply.kind === 'accepted' && reply.object) || {};
    setSleepCode({ code: coupon ?? '', link: redirect_link ?? '' });
  });
  useEffect(() => {
    const timer = setTimeout(loadCode, requestDelayMs);
    return () => clearTimeout(timer);
  }, []);

  return sleepCode;
}
