import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AuthConfirmationModal } from '@/components/modal/AuthConfirmationModal';
import { FormPage } from '@/components/page/FormPage';
import { Page, type PageProps } from '@/components/page/Page';
import { ProgressStatus } from '@/components/progress-status/ProgressStatus';
import { resetToLogin, useBackGuard } from '@/core/navigation';
import { forgetActivation } from './activation';
import { Messages } from './Messages';
import type { useBanner } from './useBanner';

/** The part of the texts that belongs to the screen. */
type Section =
  | 'userActivation'
  | 'selectClinic'
  | 'birthdayConfirmation'
  | 'dataConfirmation'
  | 'dataConfirmationForm'
  | 'codeConfirmation'
  | 'registerPassword'
  | 'selectDependents'
  | 'selectDependentAccount'
  | 'termsConfirmation';

const steps = 7;

type Props = Omit<PageProps, 'title' | 'bar' | 'onBack' | 'backIcon' | 'progress' | 'hasPatient'> & {
  section: Section;
  /** Progress, from 0 to 7. */
  step: number;
  hasProgress?: boolean;
  /** Set to true if the screen has text fields. They stay above the keyboard. */
  isForm?: boolean;
  /** Shown between the heading and the fields of a form. */
  before?: ReactNode;
  messages?: ReturnType<typeof useBanner>;
};

/**
 * The frame of all activation screens: the progress, the back button, and a close button that asks for confirmation.
 */
export function ActivationPage({ section, step, hasProgress = true, isForm, messages, ...page }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { key } = useRoute();
  const [isConfirmingExit, setIsConfirmingExit] = useState(false);
  const confirmExit = () => setIsConfirmingExit(true);
  // Below the first screen of the stack there is no other step, so going back asks for confirmation, too.
  const isFirst = useNavigationState(({ routes }) => routes[0]?.key === key);
  useBackGuard(confirmExit, isFirst);

  const percent = (step / steps) * 100;
  const progress = hasProgress && (
    <ProgressStatus
      percentage
      step={percent}
      progress={`${percent}%`}
      chevron
      goBackFunction={isFirst ? confirmExit : navigation.goBack}
    />
  );
  const frame = {
    ...page,
    title: t(`auth:accountActivation.${section}.accountActivation`),
    onBack: confirmExit,
    backIcon: 'close',
    hasPatient: false,
    progress,
  } as const;

  return (
    <>
      {isForm ? <FormPage {...frame}>{page.children}</FormPage> : <Page {...frame} />}
      {messages && <Messages {...messages} />}
      <AuthConfirmationModal
        visible={isConfirmingExit}
        onChangeVisible={setIsConfirmingExit}
        title={t(`auth:accountActivation.${section}.attention`)}
        description={t(`auth:accountActivation.${section}.goOut`)}
        textPrimaryButton={t(`auth:accountActivation.${section}.not`)}
        onPressPrimaryButton={() => setIsConfirmingExit(false)}
        textSecondaryButton={t(`auth:accountActivation.${section}.yes`)}
        onPressSecondaryButton={() => {
          setIsConfirmingExit(false);
          cancelFlow();
        }}
      />
    </>
  );
}

/** Leaves the activation and opens the login. */
function cancelFlow() {
  resetToLogin(['Splash']);
  forgetActivation();
}
