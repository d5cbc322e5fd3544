import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Document, restOfPage } from '@/components/document/Document';
import { Loaded } from '@/components/page/Loaded';
import { Page } from '@/components/page/Page';
import { Reveal } from '@/components/page/Reveal';
import { useStepFrame } from '@/components/page/stepFrame';
import { Consent } from '@/components/selection/Consent';
import { accented } from '@/components/text/Accent';
import { useIsVersionInBody } from '@/components/version-footer/VersionFooter';
import { readClinicTerms } from '@/core/api/signUp';
import { isSafeAddress } from '@/core/environment/isSafeAddress';
import { usePatientAnswer } from '@/flows/loading/usePatientAnswer';
import { useAppSelector } from '@/store';
import { selectSignup } from '@/store/slices/signup';
import { goTo } from '../shell/steps';

const texts = 'auth:newSignup.termsOfUse';

/** Asks the patient to accept the terms of the clinic where the account is created. */
export function SignupTermsOfUse() {
  const { t } = useTranslation();
  const clinicId = useAppSelector((state) => selectSignup(state).clinicId);
  const [hasAccepted, setHasAccepted] = useState(false);
  // On a small phone, the version is left out, because the document needs the space.
  const isVersionInBody = useIsVersionInBody();
  const terms = usePatientAnswer({
    name: `terms of clinic ${clinicId}`,
    async request() {
      const answer = await readClinicTerms(clinicId);
      return answer.kind === 'yes' && isSafeAddress(answer.object) ? answer.object : undefined;
    },
    isRemembered: false,
  });

  return (
    <Page
      {...useStepFrame()}
      hasVersion={!isVersionInBody}
      heading={t(`${texts}.termsOfUse`)}
      text={accented([`${t(`${texts}.toContinue`)} `, t(`${texts}.termsOfUse2`), '.'])}
      footer={
        <>
          <Consent
            sentence={[
              `${t(`${texts}.readAndAgree`)} `,
              t(`${texts}.termsOfUse3`),
              ` ${t(`${texts}.and`)} `,
              t(`${texts}.polity`),
            ]}
            value={hasAccepted}
            setValue={setHasAccepted}
          />
          <Button
            title={t(`${texts}.continue`)}
            disabled={!hasAccepted}
            onPress={() => goTo('password')}
            fullWidth
          />
        </>
      }
    >
      {terms.step === 'loaded' ? (
        <Document uri={terms.value} title={t(`${texts}.termsOfUse`)} style={restOfPage} />
      ) : (
        <Reveal of={terms.step}>
          <Loaded from={terms}>{() => null}</Loaded>
        </Reveal>
      )}
    </Page>
  );
}
