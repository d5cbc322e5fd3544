import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Link } from '@/components/link/Link';
import { FormPage } from '@/components/page/FormPage';
import { Page } from '@/components/page/Page';
import { ProgressStatus } from '@/components/progress-status/ProgressStatus';
import { resetToHome } from '@/core/navigation';
import { type RatingSection, ratingStep } from './ratingStep';

type Props = {
  section: RatingSection;
  /** Whether the consultation took place. */
  tookPlace: boolean;
  heading?: string;
  /** Whether there is an answer to go on with. */
  isAnswered: boolean;
  onRate: () => void;
  /** What is forgotten when she would rather not rate. */
  forget?: () => void;
  /** Stays above the keyboard. Null where the page will have room for one later. */
  comment?: ReactNode;
  isCommentNeeded?: boolean;
  children: ReactNode;
};

/** One question of the rating: where she stands, the way on, and the way out. */
export function RatingPage({
  section,
  tookPlace,
  heading,
  isAnswered,
  onRate,
  forget,
  comment,
  isCommentNeeded,
  children,
}: Props) {
  const { t } = useTranslation();

  function leave() {
    forget?.();
    resetToHome();
  }

  const frame = {
    title: t(`screens:rateUs.${section}.velmora`),
    progress: (
      <ProgressStatus
        label={t(`screens:rateUs.${section}.question`)}
        chevron
        {...ratingStep(section, tookPlace)}
      />
    ),
    heading,
    foot: (
      <>
        <Button
          title={t(`screens:rateUs.${section}.rate`)}
          disabled={!isAnswered}
          onPress={onRate}
          fullWidth
        />
        <Link label={t(`screens:rateUs.${section}.notNow`)} onPress={leave} />
      </>
    ),
  };
  if (comment === undefined) return <Page {...frame}>{children}</Page>;
  return (
    <FormPage {...frame} before={children} isFormNeeded={isCommentNeeded}>
      {comment}
    </FormPage>
  );
}
