import { resetToLogin } from '@/core/navigation';

/** Leads to the sign-in, which forgets all that was told. */
export const leaveSignUp = () => resetToLogin(['Splash']);
