import { capitalizeWords } from '@/core/format/capitalizeWords';

/** Empty if the name is not on file. */
export const firstNameOf = ({ nome }: { nome?: string | null }) =>
  capitalizeWords((nome ?? '').trim().split(/\s/)[0] ?? '');
