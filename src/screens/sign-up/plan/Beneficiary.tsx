import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { FormPage } from '@/components/page/FormPage';
import { Reveal } from '@/components/page/Reveal';
import { useStepFrame } from '@/components/page/stepFrame';
import { useAfterSheet } from '@/components/page/useAfterSheet';
import { Choice } from '@/components/selection/Choice';
import { Text } from '@/components/text/Text';
import { findHolder } from '@/core/api/signUp';
import { cpfValid } from '@/core/format/cpfValid';
import { useScreen } from '@/core/navigation';
import { useForm } from '@/flows/forms/useForm';
import { useNewestRun } from '@/flows/loading/newestRun';
import { tellFailure } from '@/flows/loading/tellFailure';
import { store } from '@/store';
import { resetSignup, selectSignup, setBeneficiary, setTitularData } from '@/store/slices/signup';
import { goTo } from '../shell/steps';
import { ModalNotExistent } from './ModalNotExistent';

const texts = 'auth:newSignup.beneficiary';

type PlanRole = 'holder' | 'dependent';

/**
 * Asks whether the patient is the holder of the health plan or a dependant. The holder must already have an account.
 */
export function Beneficiary() {
  const { t } = useTranslation();
  const { navigation } = useScreen<'NewSignupFlow'>();
  const afterSheet = useAfterSheet();
  const runs = useNewestRun();
  const [planRole, setPlanRole] = useState<PlanRole>('holder');
  const [step, setStep] = useState<'typing' | 'searching' | 'unknown'>('typing');
  const { form, fieldOf } = useForm(
    { cpf: '' },
    {
      mistakeIn: (_, { cpf }) => (cpfValid(cpf) ? undefined : t(`${texts}.invalidCpf`)),
      isSilentInFocus: true,
    },
  );
  const isSearching = step === 'searching';

  function finish(titularData: Parameters<typeof setTitularData>[0]['titularData']) {
    store.dispatch(setTitularData({ titularData }));
    store.dispatch(setBeneficiary({ beneficiary: t(`${texts}.${planRole}`) }));
    goTo('review');
  }

  async function submit() {
    if (planRole === 'holder') return finish({ cpf: '', name: '', id: '' });
    const isNewest = runs.start();
    Keyboard.dismiss();
    setStep('searching');
    const answer = await findHolder(selectSignup(store.getState()).clinicId, form.cpf);
    if (!isNewest()) return;
    setStep(answer.kind === 'refused' ? 'unknown' : 'typing');
    if (answer.kind === 'refused') return;
    if (answer.kind !== 'yes') return tellFailure(answer);
    finish({ name: answer.object.nome, cpf: form.cpf, id: answer.object.id });
  }

  function startOver() {
    setStep('typing');
    afterSheet(() => {
      navigation.replace('NewSignup');
      store.dispatch(resetSignup());
    });
  }

  return (
    <>
      <FormPage
        {...useStepFrame()}
        heading={t(`${texts}.linkHealthPlan`)}
        text={t(`${texts}.informHolder`)}
        isSending={isSearching}
        footer={
          <Button
            title={t(`${texts}.continue`)}
            busy={isSearching}
            disabled={planRole === 'dependent' && !cpfValid(form.cpf)}
            onPress={submit}
            fullWidth
          />
        }
      >
        <Choice
          label={t(`${texts}.informHolder`)}
          options={[
            { label: t(`${texts}.holder`), value: 'holder' },
            { label: t(`${texts}.dependent`), value: 'dependent' },
          ]}
          value={planRole}
          onChosen={({ value }) => setPlanRole(value as PlanRole)}
        />
        <Reveal of={planRole}>
          {planRole === 'dependent' && (
            <View style={{ gap: 20, paddingTop: 12 }}>
              <Text>{t(`${texts}.typeCpf`)}</Text>
              <Inputfield
                {...fieldOf('cpf')}
                label={t(`${texts}.cpfHolder`)}
                placeholder={t(`${texts}.cpfPlaceholder`)}
                maskType="cpf"
                returnKeyType="done"
              />
            </View>
          )}
        </Reveal>
      </FormPage>
      <ModalNotExistent
        isVisible={step === 'unknown'}
        setInvisible={(isOver) => (isOver ? startOver() : setStep('typing'))}
      />
    </>
  );
}
