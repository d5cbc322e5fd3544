import { isSafeAddress } from '@/core/environment/isSafeAddress';
import { extensionOf, fileNameFor } from './fileName';
import type { Files } from './types';

async function fetchFile(url: string) {
  const answer = await fetch(url);
  if (!answer.ok) throw new Error(`The file could not be fetched: ${answer.status}`);
  return answer.blob();
}

export const { downloadFile, saveAsPdf, deletePrivateFiles }: Files = {
  async downloadFile(file) {
    if (!isSafeAddress(file.url)) throw new Error('The file lies at an address that cannot be trusted');
    const blob = await fetchFile(file.url).catch(() => fetchFile(file.url));
    const link = document.createElement('a');
    link.href = URL.createObjectURL(blob);
    link.download = `${fileNameFor(file, crypto.randomUUID())}.${extensionOf(file)}`;
    link.click();
    // The browser reads the file a moment later.
    setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  },
  async saveAsPdf({ name, html }) {
    const page = open('', '_blank');
    if (!page) throw new Error('The browser opens no page');
    page.document.write(html);
    page.document.close();
    // The browser saves the page under this title.
    page.document.title = name;
    page.print();
  },
  // Browsers save files where the patient wants them, so the app cannot delete them.
  async deletePrivateFiles() {},
};
