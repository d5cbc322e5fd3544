import { useTranslation } from 'react-i18next';
import { LimitExceededModal } from '@/components/limit-exceeded-modal/LimitExceededModal';
import { Notice } from '@/components/page/Notice';
import { Page } from '@/components/page/Page';
import { useScreen } from '@/core/navigation';
import { useCoveredLimit } from '@/flows/covered-limit/useCoveredLimit';

/** Stands where the triage is still to come, and leads past it. */
export default function TriageWelcome() {
  const { t } = useTranslation();
  const { navigation, params } = useScreen<'TriageWelcome'>();
  const { isChecking, goOn, limitSheet } = useCoveredLimit({ ...params, fromTriage: true });
  return (
    <>
      <Page title={t('home:triage.welcome.labelTriage')} onBack={navigation.goBack}>
        <Notice
          title={t('controls:underConstruction')}
          action={{ title: t('home:triage.welcome.skipTriage'), onPress: goOn, busy: isChecking }}
        />
      </Page>
      <LimitExceededModal {...limitSheet} />
    </>
  );
}
