const address = /^\w+([-+.']\w+)*@(\w+([-.]\w+)+)$/;

export function isEmail(text = '') {
  const [, , domain] = address.exec(text) ?? [];
  return domain?.includes('.') ?? false;
}
