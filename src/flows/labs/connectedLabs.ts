import type { PartnerLab } from '@/core/api/types';
import { secureStore } from '@/platform/secureStore';

const name = '@rudovevivuve:connectedLabs';

/** The laboratories that the patient has connected. The password for them is never stored on the phone. */
export type ConnectedLabs = {
  lab: string;
  valueArray: PartnerLab[];
  cpf?: string;
  birthday?: string;
  isAuthorized: boolean;
};

export const keepConnectedLabs = (labs: ConnectedLabs) => secureStore.write(name, JSON.stringify(labs));

export const forgetConnectedLabs = () => secureStore.remove(name);

/** Deletes a record that contains the password, which earlier versions stored as well. */
export async function forgetLabPassword() {
  if ((await secureStore.read(name))?.includes('"password"')) await forgetConnectedLabs();
}
