import type { Channel } from '@/core/api/activation';
import type { ActivationClinic, ActivationUserData } from '@/core/api/types';

type Contacts = Pick<ActivationUserData, 'celular' | 'email'>;

/** By which ways a code can reach the person. Where the clinic names none, it goes by SMS. */
export function channelsOf({ flagPermiteSms, flagPermiteEmail }: ActivationClinic): [Channel, ...Channel[]] {
  if (!flagPermiteEmail) return ['sms'];
  return flagPermiteSms ? ['sms', 'email'] : ['email'];
}

/** The holder's contacts stand in for those that a dependant lacks. */
export const contactsOf = (holder: Contacts, dependent?: Contacts): Record<Channel, string> => ({
  sms: dependent?.celular || holder.celular || '',
  email: dependent?.email || holder.email || '',
});

/** Those by which a new code can be asked for: there is always one. */
export function reachableBy(channels: Channel[], contacts: Record<Channel, string>): Channel[] {
  const reachable = channels.filter((channel) => contacts[channel]);
  return reachable.length > 0 ? reachable : channels;
}
