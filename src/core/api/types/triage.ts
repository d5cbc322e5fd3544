import type { Id } from './envelope';

export type SymptomRecord = { id: Id; descricao?: string | null; imagem?: string | null };

export type IllnessItem = { id: Id; descricao?: string | null };

export type MedicineSearchEntry = { idMedicamento: Id; nome?: string; classeTerapeutica?: string };

/** The sections of a triage. Each one is saved as a whole. */
export type TriageSection =
  'DADOS_CADASTRO' | 'SINTOMAS' | 'DOENCAS_CRONICAS_MEDICAMENTOS' | 'ALERGIAS_MEDICAMENTO';
