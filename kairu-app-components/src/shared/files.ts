/** Of a content in Base64, in bytes. */
export function sizeOf(base64: string) {
  const padding = base64.endsWith('==') ? 2 : Number(base64.endsWith('='));
  return (base64.length / 4) * 3 - padding;
}

/** Nothing for a name without a dot. */
export const extensionOf = (name: string) =>
  name.includes('.') ? name.slice(name.lastIndexOf('.') + 1) : '';

/** Names a picked file until the platform does: eight digits and capital letters. */
export const fileKey = () =>
  Array.from({ length: 8 }, () => Math.floor(Math.random() * 36).toString(36))
    .join('')
    .toUpperCase();
