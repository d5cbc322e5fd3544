import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Link } from '@/components/link/Link';
import { Card } from '@/components/page/Card';
import { Fact } from '@/components/page/Fact';
import { Page } from '@/components/page/Page';
import { useStepFrame } from '@/components/page/stepFrame';
import { addressLine } from '@/flows/triage/addressLine';
import { useContactData } from '@/flows/triage/useContactData';
import type { StepProps } from '../shell/types';
import { useStepSave } from '../shell/useStepSave';

type Props = StepProps & { updateData: () => void };

const texts = 'home:triage.userData';

/** Asks the patient to confirm the contact data that the clinic has on file. */
export function UserData({ triageGlobalLoading, updateData, ...stepActions }: Props) {
  const { t } = useTranslation();
  const data = useContactData();
  const { fromResume, isSaving, save } = useStepSave('DADOS_CADASTRO', stepActions);
  return (
    <Page
      {...useStepFrame()}
      background="light"
      heading={t(`${texts}.everythingOkData`)}
      text={t(`${texts}.confirmData`)}
      footer={
        <>
          <Button
            title={t(fromResume ? `${texts}.title1` : `${texts}.title2`)}
            busy={isSaving}
            disabled={triageGlobalLoading}
            onPress={save}
            fullWidth
          />
          <Link label={t(`${texts}.label`)} disabled={isSaving || triageGlobalLoading} onPress={updateData} />
        </>
      }
    >
      <Card>
        <Fact name={t(`${texts}.address`)} value={addressLine(data) ?? t(`${texts}.noneAddress`)} />
        <Fact name={t(`${texts}.phone`)} value={data.celular || t(`${texts}.noPhone`)} />
        <Fact name={t(`${texts}.email`)} value={data.email || t(`${texts}.noEmail`)} />
      </Card>
    </Page>
  );
}
