import type { Channel, NewPatient } from '@/core/api/signUp';

/** The phone number or e-mail address that received the code. Partly hidden, because others may see the screen. */
export function maskedContact(channel: Channel, { email, phone }: NewPatient['contacts']): string {
  if (channel === 'SMS') return `${phone.split(')')[0]}) *****-${phone.split('-')[1] ?? ''}`;
  const [name = '', host = ''] = email.split('@');
  return `${name.slice(0, name.length > 3 ? 1 : 2)}*****@${host}`;
}
