/** Size (bytes) of content in Base64. */
export function sizeOf(base64: string) {
  const padding = base64.endsWith('==') ? 2 : Number(base64.endsWith('='));
  return (base64.length / 4) * 3 - padding;
}

/** Empty for a name without a dot. */
export const extensionOf = (name: string) =>
  name.includes('.') ? name.slice(name.lastIndexOf('.') + 1) : '';

/** A temporary id for a picked file: eight digits and capital letters. */
export const fileKey = () =>
  Array.from({ length: 8 }, () => Math.floor(Math.random() * 36).toString(36))
    .join('')
    .toUpperCase();
