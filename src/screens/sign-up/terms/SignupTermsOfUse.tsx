import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Loaded } from '@/components/page/Loaded';
import { Page } from '@/components/page/Page';
import { useStepFrame } from '@/components/page/stepFrame';
import { Checkbox } from '@/components/selection/Checkbox';
import { accented } from '@/components/text/Accent';
import { Text } from '@/components/text/Text';
import { readClinicTerms } from '@/core/api/signUp';
import { isSafeAddress } from '@/core/environment/isSafeAddress';
import { makeStyles } from '@/core/theme';
import { usePatientAnswer } from '@/flows/loading/usePatientAnswer';
import { PdfPage } from '@/platform/pdfPage';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectSignup, setStep } from '@/store/slices/signup';

const texts = 'auth:newSignup.termsOfUse';

/** What she agrees to at the clinic that takes her in. */
export function SignupTermsOfUse() {
  const { t } = useTranslation();
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const clinicId = useAppSelector((state) => selectSignup(state).clinicId);
  const [hasAccepted, setHasAccepted] = useState(false);
  const terms = usePatientAnswer({
    name: `terms of clinic ${clinicId}`,
    async ask() {
      const answer = await readClinicTerms(clinicId);
      return answer.kind === 'yes' && isSafeAddress(answer.object) ? answer.object : undefined;
    },
    isRemembered: false,
  });

  return (
    <Page
      {...useStepFrame()}
      heading={t(`${texts}.termsOfUse`)}
      text={accented(`${t(`${texts}.toContinue`)} `, t(`${texts}.termsOfUse2`), '.')}
      foot={
        <>
          <Checkbox value={hasAccepted} setValue={setHasAccepted}>
            <Text size="small" style={styles.sentence}>
              {accented(
                `${t(`${texts}.readAndAgree`)} `,
                t(`${texts}.termsOfUse3`),
                ` ${t(`${texts}.and`)} `,
                t(`${texts}.polity`),
              )}
            </Text>
          </Checkbox>
          <Button
            title={t(`${texts}.continue`)}
            disabled={!hasAccepted}
            onPress={() => dispatch(setStep({ step: 12 }))}
            fullWidth
          />
        </>
      }
    >
      <View style={styles.document}>
        <Loaded from={terms}>
          {(address) => <PdfPage uri={address} title={t(`${texts}.termsOfUse`)} />}
        </Loaded>
      </View>
    </Page>
  );
}

const useStyles = makeStyles((colors) => ({
  sentence: { flex: 1 },
  document: {
    flexGrow: 1,
    minHeight: 280,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.neutral[100],
  },
}));
