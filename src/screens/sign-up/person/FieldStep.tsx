import type { ComponentProps, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { FormPage } from '@/components/page/FormPage';
import { useStepFrame } from '@/components/page/stepFrame';
import { useForm } from '@/flows/forms/useForm';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectSignup, setStep } from '@/store/slices/signup';

type Props = {
  heading: ReactNode;
  text: string;
  field: Pick<
    ComponentProps<typeof Inputfield>,
    'label' | 'placeholder' | 'maskType' | 'autoCapitalize' | 'autoComplete' | 'textContentType'
  >;
  isValid: (text: string) => boolean;
  mistake: string;
  /** Set to true to mark a valid text while the patient is still typing, not only after the field is left. */
  marksSuccessAtOnce?: boolean;
  onAnswered: (text: string) => void;
};

/** A step with one question and one field. */
export function FieldStep({
  heading,
  text,
  field,
  isValid,
  mistake,
  marksSuccessAtOnce = false,
  onAnswered,
}: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const step = useAppSelector((state) => selectSignup(state).step);
  const { form, fieldOf } = useForm(
    { answer: '' },
    { mistakeIn: (_, { answer }) => (isValid(answer) ? undefined : mistake), isSilentInFocus: true },
  );
  const isRight = isValid(form.answer);
  const { success, ...fieldProps } = fieldOf('answer');

  function handleContinue() {
    if (!isRight) return;
    onAnswered(form.answer);
    dispatch(setStep({ step: step + 1 }));
  }

  return (
    <FormPage
      {...useStepFrame()}
      heading={heading}
      text={text}
      footer={
        <Button
          title={t('auth:newSignup.name.continue')}
          disabled={!isRight}
          onPress={handleContinue}
          fullWidth
        />
      }
    >
      <Inputfield
        {...fieldProps}
        {...field}
        success={marksSuccessAtOnce ? isRight : success}
        autoCorrect={false}
        returnKeyType="next"
        onSubmitEditing={handleContinue}
      />
    </FormPage>
  );
}
