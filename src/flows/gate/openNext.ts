import { type AuthRoutes, navigationRef } from '@/core/navigation';
import type { GateResult, WayIn } from './sessionGate';

/** The parameters of the screen for the second factor, for each way into the gate. */
const secondFactorParams: Record<WayIn, AuthRoutes['MFA']> = {
  signIn: { fromMultiprofile: false, fromLogin: true, fromUseTerms: false },
  profileChoice: { fromMultiprofile: true, fromLogin: false, fromUseTerms: false },
  termsAccepted: { fromMultiprofile: false, fromLogin: true, fromUseTerms: true },
  startUp: { fromMultiprofile: false, fromLogin: false, fromUseTerms: false },
  link: { fromMultiprofile: false, fromLogin: false, fromUseTerms: false },
};

/**
 * Opens the screen that follows the gate: the home screen, the second factor or the terms. Other
 * results open nothing.
 */
export function openNext(result: GateResult, wayIn: WayIn, path?: string) {
  switch (result.kind) {
    case 'home':
      return navigationRef.navigate('Home', { screen: 'BottomTabs', params: path ? { path } : undefined });
    case 'secondFactor':
      return navigationRef.navigate('Auth', {
        screen: 'MFA',
        params: { ...secondFactorParams[wayIn], path },
      });
    case 'terms': {
      const { clinic, clinicToken } = result;
      // Only patients with several profiles can go back from the terms and stay signed in.
      const params =
        wayIn === 'profileChoice'
          ? { backToLogin: false, clinicToken, clinic }
          : { backToLogin: true, clinic };
      return navigationRef.navigate('Auth', { screen: 'TermsOfUse', params });
    }
  }
}
