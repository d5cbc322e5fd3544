import { t } from '@/core/i18n';

const texts = 'home:triage.sharedFiles';

// The platform knows them by their Portuguese words, whatever the patient reads.
const labels = {
  Exame: `${texts}.exam`,
  Foto: `${texts}.picture`,
  Planilha: `${texts}.plan`,
  'Receita médica': `${texts}.revenue`,
  Outros: `${texts}.anothers`,
  Documento: 'components:buttonAttachmentTriage.document',
} as const;

export type FileKind = keyof typeof labels;

/** What the patient can say that a file is. */
export const fileKinds: FileKind[] = ['Exame', 'Foto', 'Planilha', 'Receita médica', 'Outros'];

const isKind = (word: string): word is FileKind => word in labels;

export const kindLabel = (word = '') => (isKind(word) ? t(labels[word]) : word);
