import type { Id } from './envelope';

export type SymptomRecord = { id: Id; descricao?: string; imagem?: string };

export type IllnessItem = { id: Id; descricao?: string };

export type MedicineSearchEntry = { idMedicamento: Id; nome?: string; classeTerapeutica?: string };
