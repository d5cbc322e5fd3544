import type { Call } from './types';

/** Tells a call from all others: one attendance may have several, one after the other. */
export const callKeyOf = ({ idAtendimento, tokenChamada }: Pick<Call, 'idAtendimento' | 'tokenChamada'>) =>
  `${idAtendimento}/${tokenChamada}`;
