import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useAfterSheet } from '@/components/page/useAfterSheet';
import { findAccounts } from '@/core/api/signUp';
import { cpfValid } from '@/core/format/cpfValid';
import { useScreen } from '@/core/navigation';
import { useForm } from '@/flows/forms/useForm';
import { useNewestRun } from '@/flows/loading/newestRun';
import { useRobotCheck } from '@/flows/robot-check/useRobotCheck';
import { useAppDispatch } from '@/store';
import { setCPF } from '@/store/slices/signup';
import { leaveSignUp } from '../shell/leaveSignUp';
import { goTo } from '../shell/steps';

const fullLength = '000.000.000-00'.length;

/**
 * "open": not checked yet. "free": the patient can continue. "active" and "inactive": there is already an account,
 * and a sheet asks the patient what to do.
 */
type Check = 'open' | 'searching' | 'free' | 'active' | 'inactive';

/** Runs the reCAPTCHA check for a CPF, then finds out whether there are already accounts for it. */
export function useAccountCheck() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { navigation } = useScreen<'NewSignupFlow'>();
  const afterSheet = useAfterSheet();
  const runs = useNewestRun();
  const [check, setCheck] = useState<Check>('open');
  const [error, setError] = useState('');
  const robotCheck = useRobotCheck({ onPassed: checkAccounts, onFailed: setError });

  const {
    form,
    fieldOf,
    check: checkField,
  } = useForm(
    { cpf: '' },
    {
      mistakeIn: (_, { cpf }) => (cpfValid(cpf) ? undefined : t('auth:newSignup.cpf.invalidCpf')),
      isSilentInFocus: true,
    },
  );
  const { cpf } = form;
  const isValid = cpfValid(cpf);
  // Marks a complete but invalid CPF at once, before the patient leaves the field.
  const isWrong = cpf.length === fullLength && !isValid;
  const field = fieldOf('cpf');
  const isBusy = robotCheck.step !== 'idle' || check === 'searching';

  async function checkAccounts(captcha: string) {
    const isNewest = runs.start();
    setCheck('searching');
    const accounts = await findAccounts(cpf, captcha);
    if (isNewest()) setCheck(accounts === 'none' ? 'free' : accounts);
  }

  /** Resets the check, because its result is valid for one CPF only. */
  function resetCheck() {
    runs.cancel();
    robotCheck.stop();
    setCheck('open');
    setError('');
  }

  function tick(isTicked: boolean) {
    resetCheck();
    if (!isTicked || !checkField()) return;
    Keyboard.dismiss();
    robotCheck.start();
  }

  function handleContinue() {
    dispatch(setCPF({ cpf }));
    goTo('name');
  }

  /** Closes the sheet about an existing account, then continues. */
  function closeThen(next: () => void) {
    setCheck('free');
    afterSheet(next);
  }

  return {
    field: {
      ...field,
      onChangeText(text: string) {
        if (text !== cpf) resetCheck();
        field.onChangeText(text);
      },
      ...(isWrong && { isValid: false, errorMessage: t('auth:newSignup.cpf.invalidCpf') }),
      success: isValid,
    },
    robotCheck,
    isTicked: isBusy || check !== 'open',
    tick,
    error,
    isBusy,
    mayContinue: check === 'free',
    handleContinue,
    check,
    resetCheck,
    accessAccount: () => closeThen(leaveSignUp),
    createAccount: () => closeThen(handleContinue),
    activateAccount() {
      dispatch(setCPF({ cpf }));
      closeThen(() => navigation.replace('UserActivation'));
    },
  };
}
