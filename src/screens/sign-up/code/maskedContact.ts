import type { Channel, NewPatient } from '@/core/api/signUp';

/** Where the code has gone, without telling it to whoever looks over her shoulder. */
export function maskedContact(channel: Channel, { email, phone }: NewPatient['contacts']): string {
  if (channel === 'SMS') return `${phone.split(')')[0]}) *****-${phone.split('-')[1] ?? ''}`;
  const [name = '', host = ''] = email.split('@');
  return `${name.slice(0, name.length > 3 ? 1 : 2)}*****@${host}`;
}
