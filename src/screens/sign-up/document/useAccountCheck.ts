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

/** "free": she can go on. "active" and "inactive": she is being told of an account that is there. */
type Check = 'open' | 'asking' | 'free' | 'active' | 'inactive';

/** Takes a CPF past the check against robots, and finds out whether there are accounts for it already. */
export function useAccountCheck() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { navigation } = useScreen<'NewSignupFlow'>();
  const afterSheet = useAfterSheet();
  const begin = useNewestRun();
  const [check, setCheck] = useState<Check>('open');
  const [trouble, setTrouble] = useState('');
  const robots = useRobotCheck({ onPassed: ask, onFailed: setTrouble });

  const {
    form,
    fieldOf,
    check: isNumberThere,
  } = useForm(
    { cpf: '' },
    {
      mistakeIn: (_, { cpf }) => (cpfValid(cpf) ? undefined : t('auth:newSignup.cpf.invalidCpf')),
      isSilentInFocus: true,
    },
  );
  const { cpf } = form;
  const isValid = cpfValid(cpf);
  // Nobody should have to leave the field to learn that a whole number is wrong.
  const isWrong = cpf.length === fullLength && !isValid;
  const field = fieldOf('cpf');
  const isBusy = robots.step !== 'idle' || check === 'asking';

  async function ask(captcha: string) {
    const isNewest = begin();
    setCheck('asking');
    const accounts = await findAccounts(cpf, captcha);
    if (isNewest()) setCheck(accounts === 'none' ? 'free' : accounts);
  }

  /** What was found out holds for one number only. */
  function startAnew() {
    begin();
    robots.stop();
    setCheck('open');
    setTrouble('');
  }

  function tick(isTicked: boolean) {
    startAnew();
    if (!isTicked || !isNumberThere()) return;
    Keyboard.dismiss();
    robots.start();
  }

  function handleContinue() {
    dispatch(setCPF({ cpf }));
    goTo('name');
  }

  /** Closes the sheet that tells of an account, then moves on. */
  function closeThen(goOn: () => void) {
    setCheck('free');
    afterSheet(goOn);
  }

  return {
    field: {
      ...field,
      onChangeText(text: string) {
        if (text !== cpf) startAnew();
        field.onChangeText(text);
      },
      ...(isWrong && { isValid: false, errorMessage: t('auth:newSignup.cpf.invalidCpf') }),
      success: isValid,
    },
    robots,
    isTicked: isBusy || check !== 'open',
    tick,
    trouble,
    isBusy,
    mayContinue: check === 'free',
    handleContinue,
    check,
    startAnew,
    accessAccount: () => closeThen(leaveSignUp),
    createAccount: () => closeThen(handleContinue),
    activateAccount() {
      dispatch(setCPF({ cpf }));
      closeThen(() => navigation.replace('UserActivation'));
    },
  };
}
