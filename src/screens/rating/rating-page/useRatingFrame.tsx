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
  /** Whether there is an answer to go on with. */
  isAnswered: boolean;
  onRate: () => void;
  /** What is forgotten when she would rather not rate. */
  forget?: () => void;
};

/** What all pages of the rating share: where she stands, the way on, and the way out. */
export function useRatingFrame({ section, tookPlace, isAnswered, onRate, forget }: Question) {
  const { t } = useTranslation();
  const texts = `screens:rateUs.${section}` as const;

  function leave() {
    forget?.();
    resetToHome();
  }

  return {
    title: t(`${texts}.velmora`),
    progress: <ProgressStatus label={t(`${texts}.question`)} chevron {...ratingStep(section, tookPlace)} />,
    foot: (
      <>
        <Button title={t(`${texts}.rate`)} disabled={!isAnswered} onPress={onRate} fullWidth />
        <Link label={t(`${texts}.notNow`)} onPress={leave} />
      </>
    ),
  } satisfies PageProps;
}
