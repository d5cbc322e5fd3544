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
  const told = useAppSelector(selectSignup);
  const plan: [name: string, value?: string][] = [
    [t(`${planTexts}.healthPlan`), told.healthInsurance],
    [t(`${planTexts}.wallet`), told.healthInsuranceNumber],
    [t(`${planTexts}.bond`), told.beneficiary],
  ];
  const facts: typeof plan = [
    [t(`${texts}.civilName`), told.name],
    [t(`${texts}.birthDate`), told.birthday],
    [t(`${texts}.cellphone`), told.contacts.phone],
    [t(`${texts}.email`), told.contacts.email],
    ...(told.hasHealthInsurance ? plan : []),
  ];
  if (told.titularData.name) facts.push([t(`${planTexts}.cardHolderName`), told.titularData.name]);

  return (
    <Page
      {...useStepFrame()}
      ground="light"
      heading={t(`${texts}.correctData`)}
      text={text}
      foot={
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
          <Told key={name} name={name} value={value} />
        ))}
      </Card>
    </Page>
  );
}

function Told({ name, value }: { name: string; value?: string }) {
  const styles = useStyles();
  return (
    <Text>
      <Text style={styles.name}>{name}</Text> {value}
    </Text>
  );
}

const useStyles = makeStyles((colors) => ({ name: { color: colors.secondary[300] } }));
