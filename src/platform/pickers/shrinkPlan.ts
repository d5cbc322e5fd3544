/** The largest size of a photo in pixels. */
const largest = { width: 1024, height: 768 };
/** The photo format of iPhones, which the platform does not accept. */
const phoneFormat = /^image\/hei[cf]/;

type Photo = { name: string; mimeType: string; width: number; height: number };

/** How a photo has to be changed before it is sent. Undefined if it can stay as it is. */
export function shrinkPlan({ name, mimeType, width, height }: Photo): Omit<Photo, 'height'> | undefined {
  const scale = Math.min(largest.width / width, largest.height / height, 1);
  const isPhoneFormat = phoneFormat.test(mimeType);
  if (!(scale < 1) && !isPhoneFormat) return undefined;
  const size = { width: Math.round(width * scale) };
  return isPhoneFormat
    ? { ...size, name: `${name.replace(/\.\w+$/, '')}.jpg`, mimeType: 'image/jpeg' }
    : { ...size, name, mimeType };
}
