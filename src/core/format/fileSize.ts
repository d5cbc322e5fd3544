const units = ['bytes', 'KB', 'MB', 'GB', 'TB', 'PB', 'EB', 'ZB', 'YB'];

/** 1536 bytes are "1.5 KB". */
export function formatBytes(bytes: number, decimals = 2): string {
  if (bytes === 0) return '0 Bytes';
  const step = Math.floor(Math.log(bytes) / Math.log(1024));
  return `${Number((bytes / 1024 ** step).toFixed(Math.max(0, decimals)))} ${units[step]}`;
}

/** A short text for a size in kilobytes: "340 kb", "1.5 mb". Empty if the size is unknown. */
export function getFileSize(kilobytes?: number): string {
  if (!kilobytes) return '';
  return kilobytes >= 1024 ? `${(kilobytes / 1024).toFixed(1)} mb` : `${Math.floor(kilobytes)} kb`;
}
