import { CameraAndMicrophone, Certificates, GoodConnection, Kindness } from '@/assets/drawings/guide';
import type { Drawing } from '@/assets/kit/Canvas';
import type { TextKey } from '@/locales/types';

export type Tip = { title: TextKey; text: TextKey; drawing: Drawing };

const texts = 'components:appointmentGuideCarousel.slide.data';

const optimizeConnection: Tip = {
  title: `${texts}.optimizeConnection`,
  text: `${texts}.optimizeConnectionTip`,
  drawing: GoodConnection,
};
const beKind: Tip = { title: `${texts}.beKind`, text: `${texts}.beKindTip`, drawing: Kindness };
const useCameraAndMicrophone: Tip = {
  title: `${texts}.useCameraAndMicrophone`,
  text: `${texts}.useCameraAndMicrophoneTip`,
  drawing: CameraAndMicrophone,
};
const attestationRequests: Tip = {
  title: `${texts}.attestationRequests`,
  text: `${texts}.attestationRequestsDescription`,
  drawing: Certificates,
};

const slideItems = [optimizeConnection, beKind, useCameraAndMicrophone, attestationRequests];
const slideGoodConnection = [beKind, attestationRequests];
const slideBadConnection = [optimizeConnection, beKind, attestationRequests];

type CallTest = { haveTest?: boolean; goodConnection?: boolean };

/** The tips for the guide, without those that the patient no longer needs after the call test. */
export function slidesAfter({ haveTest, goodConnection }: CallTest): Tip[] {
  if (!haveTest) return slideItems;
  return goodConnection ? slideGoodConnection : slideBadConnection;
}
