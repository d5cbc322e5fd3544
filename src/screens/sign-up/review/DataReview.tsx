import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Card } from '@/components/page/Card';
import { Page } from '@/components/page/Page';
import { useStepFrame } from '@/components/page/stepFrame';
import { Text } from '@/components/text/Text';
import { useScreen } from '@/core/navigation';
import { makeStyles } from '@/core/theme';
import { useAppSelector } from '@/store';
import { selectSignup } from '@/store/slices/signup';

type Props = {
  texts: 'auth:newSignup.confirmation' | 'auth:newSignup.hasHealthInsurance';
  text: string;
  onConfirm: () => void;
};

const planTexts = 'auth:newSignup.confirmation';

/** Shows the data of the sign-up, to be confirmed or corrected. */
export function DataReview({ texts, text, onConfirm }: Props) {
  const { t } = useTranslation();
  const { navigation } = useScreen<'NewSignupFlow'>();
  const signup = useAppSelector(selectSignup);
  const plan: [name: string, value?: string][] = [
    [t(`${planTexts}.healthPlan`), signup.healthInsurance],
    [t(`${planTexts}.wallet`), signup.healthInsuranceNumber],
    [t(`${planTexts}.bond`), signup.beneficiary],
  ];
  const facts: typeof plan = [
    [t(`${texts}.civilName`), signup.name],
    [t(`${texts}.birthDate`), signup.birthday],
    [t(`${texts}.cellphone`), signup.contacts.phone],
    [t(`${texts}.email`), signup.contacts.email],
    ...(signup.hasHealthInsurance ? plan : []),
  ];
  if (signup.titularData.name) facts.push([t(`${planTexts}.cardHolderName`), signup.titularData.name]);

  return (
    <Page
      {...useStepFrame()}
      background="light"
      heading={t(`${texts}.correctData`)}
      text={text}
      footer={
        <>
          <Button
            title={t(`${texts}.updateMyData`)}
            onPress={() => navigation.navigate('UpdateSignupData')}
            outline
            fullWidth
          />
          <Button title={t(`${texts}.confirmData`)} onPress={onConfirm} fullWidth />
        </>
      }
    >
      <Card>
        {facts.map(([name, value]) => (
          <DataLine key={name} name={name} value={value} />
        ))}
      </Card>
    </Page>
  );
}

function DataLine({ name, value }: { name: string; value?: string }) {
  const styles = useStyles();
  return (
    <Text>
      <Text style={styles.name}>{name}</Text> {value}
    </Text>
  );
}

const useStyles = makeStyles((colors) => ({ name: { color: colors.secondary[400] } }));
