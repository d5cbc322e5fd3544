import type { ReadStoreVersion } from './types';
import { versionIn } from './versionIn';

export const readStoreVersion: ReadStoreVersion = async (page) => {
  try {
    const answer = await fetch(page, { headers: { 'accept-language': 'pt-BR' } });
    return answer.ok ? versionIn(await answer.text()) : undefined;
  } catch {
    return undefined;
  }
};
