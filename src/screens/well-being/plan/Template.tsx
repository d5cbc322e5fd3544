import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { FormPage } from '@/components/page/FormPage';
import { Text } from '@/components/text/Text';
import { useScreen } from '@/core/navigation';
import { RedirectModal } from '../sheets/RedirectModal';
import { usePlan } from './usePlan';

const texts = 'screens:oqPartnersContent.maternalOptionsContainer.supportOptions.template';

/** Five questions. The answers make a development plan, which the patient can save as a PDF. */
export default function Template() {
  const { t } = useTranslation();
  const { navigation } = useScreen<'Template'>();
  const plan = usePlan();

  return (
    <>
      <FormPage
        title={t(`${texts}.maternalNetwork`)}
        onBack={navigation.goBack}
        heading={t(`${texts}.developmentPlan`)}
        footer={
          <Button
            fullWidth
            title={t(`${texts}.${plan.isSaved ? 'update' : 'save'}`)}
            disabled={!plan.isComplete}
            onPress={plan.save}
          />
        }
      >
        {plan.questions.map(({ name, text }) => (
          <View key={name} style={{ gap: 8 }}>
            <Text>{text}</Text>
            <Inputfield label={text} showLabel={false} {...plan.fieldOf(name)} />
          </View>
        ))}
      </FormPage>
      {plan.sheet && (
        <RedirectModal {...plan.sheet} closeModal={plan.closeSheet} setOpenLink={plan.createPDF} />
      )}
    </>
  );
}
