import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Link } from '@/components/link/Link';
import type { PageProps } from '@/components/page/Page';
import { ProgressStatus } from '@/components/progress-status/ProgressStatus';
import { resetToHome } from '@/core/navigation';
import { type RatingSection, ratingStep } from './ratingStep';

type Question = {
  section: RatingSection;
  /** Whether the consultation took place. */
  tookPlace: boolean;
  /** Whether the patient has answered, and can continue. */
  isAnswered: boolean;
  onRate: () => void;
  /** Removes the answers when the patient decides not to rate. */
  clearAnswers?: () => void;
};

/**
 * What all pages of the rating have in common: the progress, the button to continue, and the link to skip the rating.
 */
export function useRatingFrame({ section, tookPlace, isAnswered, onRate, clearAnswers }: Question) {
  const { t } = useTranslation();
  const texts = `screens:rateUs.${section}` as const;

  function skip() {
    clearAnswers?.();
    resetToHome();
  }

  return {
    title: t(`${texts}.velmora`),
    progress: <ProgressStatus label={t(`${texts}.question`)} chevron {...ratingStep(section, tookPlace)} />,
    footer: (
      <>
        <Button title={t(`${texts}.rate`)} disabled={!isAnswered} onPress={onRate} fullWidth />
        <Link label={t(`${texts}.notNow`)} onPress={skip} />
      </>
    ),
  } satisfies PageProps;
}
