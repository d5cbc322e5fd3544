import type { Channel } from '@/core/api/activation';
import type { ActivationClinic, ActivationUserData } from '@/core/api/types';

type Contacts = Pick<ActivationUserData, 'celular' | 'email'>;

/** The channels through which the clinic sends codes. Defaults to SMS. */
export function channelsOf({ flagPermiteSms, flagPermiteEmail }: ActivationClinic): [Channel, ...Channel[]] {
  if (!flagPermiteEmail) return ['sms'];
  return flagPermiteSms ? ['sms', 'email'] : ['email'];
}

/** Where each channel sends the code. If a dependant has no contact on file, the holder's is used. */
export const contactsOf = (holder: Contacts, dependent?: Contacts): Record<Channel, string> => ({
  sms: dependent?.celular || holder.celular || '',
  email: dependent?.email || holder.email || '',
});

/** The channels that have a contact on file. If none has one, returns all, so that a code can always be requested. */
export function reachableBy(channels: Channel[], contacts: Record<Channel, string>): Channel[] {
  const reachable = channels.filter((channel) => contacts[channel]);
  return reachable.length > 0 ? reachable : channels;
}
