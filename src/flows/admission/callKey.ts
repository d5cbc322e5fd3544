import type { Call } from './types';

/** Identifies a call. One attendance may have several calls, one after the other. */
export const callKeyOf = ({ idAtendimento, tokenChamada }: Pick<Call, 'idAtendimento' | 'tokenChamada'>) =>
  `${idAtendimento}/${tokenChamada}`;
