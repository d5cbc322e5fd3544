import type { PartnerLab } from '@/core/api/types';
import { secureStore } from '@/platform/secureStore';

const name = '@rudovevivuve:connectedLabs';

/** What she has connected. Her password at the laboratories is the platform's business alone. */
export type ConnectedLabs = {
  lab: string;
  valueArray: PartnerLab[];
  cpf?: string;
  birthday?: string;
  isAuthorized: boolean;
};

export const keepConnectedLabs = (labs: ConnectedLabs) => secureStore.write(name, JSON.stringify(labs));

export const forgetConnectedLabs = () => secureStore.remove(name);

/** Earlier versions kept the password as well. */
export async function forgetLabPassword() {
  if ((await secureStore.read(name))?.includes('"password"')) await forgetConnectedLabs();
}
