import { useState } from 'react';
import i18n, { type TextKey, t } from '@/core/i18n';
import { isCalled } from '@/core/navigation';
import { useForm } from '@/flows/forms/useForm';
import { showOutsideCall } from '@/flows/loading/showOutsideCall';
import { saveAsPdf } from '@/platform/files';
import { logCustomBrazeEvent } from '@/store/analytics';
import { type PartnerId, partners } from '../parts/partners';
import { planDocument } from './planDocument';

const texts = 'screens:oqPartnersContent.maternalOptionsContainer.supportOptions.template';

const questions = ['whatObjective', 'whatINeed', 'whatResources', 'firstFiveActions', 'myLine'] as const;

const noAnswers = { whatObjective: '', whatINeed: '', whatResources: '', firstFiveActions: '', myLine: '' };

/** The state of the development plan. It is lost when the screen closes. */
export function usePlan() {
  const { form, fieldOf } = useForm(noAnswers, { mistakeIn: () => undefined, marksSuccess: false });
  const [isSaved, setIsSaved] = useState(false);
  const [sheet, setSheet] = useState<{ id: PartnerId; showModal: boolean }>();

  return {
    questions: questions.map((name) => ({ name, text: t(`${texts}.${name}` satisfies TextKey) })),
    fieldOf,
    isComplete: questions.every((name) => form[name] !== ''),
    isSaved,
    sheet,
    closeSheet: () => setSheet({ id: partners.planDone, showModal: false }),
    save() {
      logCustomBrazeEvent(t('tags:maternalSupport.template.developmentPlanSave'));
      setIsSaved(true);
      setSheet({ id: partners.planDone, showModal: true });
    },
    async createPDF() {
      const html = planDocument({
        language: i18n.resolvedLanguage ?? 'pt',
        headings: [t(`${texts}.plan`), t(`${texts}.individual`)],
        answers: questions.map((name) => ({ question: t(`${texts}.${name}`), answer: form[name] })),
      });
      await saveAsPdf({
        name: `template(${new Date().toISOString()})`,
        html,
        // The PDF must not open over a call.
        isWanted: () => !isCalled(),
      }).catch(() => showOutsideCall({ title: t('controls:planNotSaved') }));
    },
  };
}
