import { t } from '@/core/i18n';

const texts = 'home:triage.symptoms.symptomsIntensity';

/** How strong the symptoms are. The values stay Portuguese in every language. */
export const intensities = () => [
  { label: t(`${texts}.light`), value: 'leve' },
  { label: t(`${texts}.moderate`), value: 'moderada' },
  { label: t(`${texts}.grave`), value: 'grave' },
];
