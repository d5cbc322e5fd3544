import { type AuthRoutes, navigationRef } from '@/core/navigation';
import type { GateResult, WayIn } from './sessionGate';

/** What the second factor's screen is told of the way that led to it. */
const cameFrom: Record<WayIn, AuthRoutes['MFA']> = {
  signIn: { fromMultiprofile: false, fromLogin: true, fromUseTerms: false },
  profileChoice: { fromMultiprofile: true, fromLogin: false, fromUseTerms: false },
  termsAccepted: { fromMultiprofile: false, fromLogin: true, fromUseTerms: true },
  startUp: { fromMultiprofile: false, fromLogin: false, fromUseTerms: false },
  link: { fromMultiprofile: false, fromLogin: false, fromUseTerms: false },
};

/** Opens what follows the gate: the home, or the step that is still to be taken. Other results lead nowhere. */
export function leadOn(result: GateResult, wayIn: WayIn, path?: string) {
  switch (result.kind) {
    case 'home':
      return navigationRef.navigate('Home', { screen: 'BottomTabs', params: path ? { path } : undefined });
    case 'secondFactor':
      return navigationRef.navigate('Auth', { screen: 'MFA', params: { ...cameFrom[wayIn], path } });
    case 'terms': {
      const { clinic, clinicToken } = result;
      // Only from a list of several is there a way back that keeps her signed in.
      const params =
        wayIn === 'profileChoice'
          ? { backToLogin: false, clinicToken, clinic }
          : { backToLogin: true, clinic };
      return navigationRef.navigate('Auth', { screen: 'TermsOfUse', params });
    }
  }
}
