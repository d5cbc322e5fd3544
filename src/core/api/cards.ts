import { patientApi } from './client';
import type { SavedCard } from './types';

export const listCards = (token?: string) =>
  patientApi.get<SavedCard[]>('/financeiro/cartoes/listar', { token });
