import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { LimitExceededModal } from '@/components/limit-exceeded-modal/LimitExceededModal';
import { Link } from '@/components/link/Link';
import { Card } from '@/components/page/Card';
import { Fact } from '@/components/page/Fact';
import { Page } from '@/components/page/Page';
import { useScreen } from '@/core/navigation';
import { useCoveredLimit } from '@/flows/covered-limit/useCoveredLimit';
import { addressLine } from '@/flows/triage/addressLine';
import { useContactData } from '@/flows/triage/useContactData';

const texts = 'home:triage.userDataWithoutCrm';

/** Asks the patient to confirm their contact data before a consultation that has no triage. */
export default function UserDataWithoutCRM() {
  const { t } = useTranslation();
  const { navigation, params } = useScreen<'UserDataWithoutCRM'>();
  const data = useContactData();
  const { isChecking, openNextStep, limitSheet } = useCoveredLimit({ ...params, fromTriage: false });
  const { professionalTypeLabel } = params;

  const updateDataUser = () =>
    navigation.navigate('Home', {
      screen: 'UpdateUserData',
      params: { isTriage: false, professionalTypeLabel },
    });

  return (
    <>
      <Page
        title={professionalTypeLabel}
        onBack={navigation.goBack}
        heading={t(`${texts}.everythingOkData`)}
        text={t(`${texts}.confirmData`)}
        background="light"
        hasVersion={false}
        footer={
          <>
            <Button title={t(`${texts}.title2`)} busy={isChecking} onPress={openNextStep} fullWidth />
            <Link label={t(`${texts}.label`)} disabled={isChecking} onPress={updateDataUser} />
          </>
        }
      >
        <Card>
          <Fact name={t(`${texts}.address`)} value={addressLine(data) ?? t(`${texts}.noneAddress`)} />
          <Fact name={t(`${texts}.phone`)} value={data.celular || t(`${texts}.noPhone`)} />
          <Fact name={t(`${texts}.email`)} value={data.email || t(`${texts}.noEmail`)} />
        </Card>
      </Page>
      <LimitExceededModal {...limitSheet} />
    </>
  );
}
