import { t } from '@/core/i18n';

const texts = 'home:triage.sharedFiles';

// The keys are the Portuguese words that the platform stores, whatever the language of the app.
const labels = {
  Exame: `${texts}.exam`,
  Foto: `${texts}.picture`,
  Planilha: `${texts}.plan`,
  'Receita médica': `${texts}.revenue`,
  Outros: `${texts}.anothers`,
  Documento: 'components:buttonAttachmentTriage.document',
} as const;

export type FileKind = keyof typeof labels;

/** The file types that the patient can choose. */
export const fileKinds: FileKind[] = ['Exame', 'Foto', 'Planilha', 'Receita médica', 'Outros'];

const isKind = (word: string): word is FileKind => word in labels;

export const kindLabel = (word = '') => (isKind(word) ? t(labels[word]) : word);
