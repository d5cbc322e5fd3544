import { resetToLogin } from '@/core/navigation';

/** Opens the login, which deletes the data of the sign-up. */
export const leaveSignUp = () => resetToLogin(['Splash']);
