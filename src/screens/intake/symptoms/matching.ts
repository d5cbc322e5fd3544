import type { SymptomRecord } from '@/core/api/types';

/** Those whose name holds the text, in any case. Accents count. */
export const matching = (symptoms: SymptomRecord[], text: string) =>
  symptoms.filter(({ descricao = '' }) => descricao.toLowerCase().includes(text.toLowerCase()));
