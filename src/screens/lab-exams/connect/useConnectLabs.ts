import { StackActions } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { Answer } from '@/core/api/answer';
import { connectLabs } from '@/core/api/labs';
import { reasonOf } from '@/core/api/reasonOf';
import type { PartnerLab } from '@/core/api/types';
import { useOnceInFront, useScreen } from '@/core/navigation';
import { useForm } from '@/flows/forms/useForm';
import { keepConnectedLabs } from '@/flows/labs/connectedLabs';
import { forPatient } from '@/flows/loading/forPatient';
import { showAlert } from '@/platform/alert';
import { useAppSelector } from '@/store';
import { selectUserDetails } from '@/store/slices/userDetails';
import { hiddenCpf, isComplete, mistakeIn, requestOf } from './labForm';
import { textOf } from './labText';

/** The values of the form, and the request that connects the patient's account at the laboratories. */
export function useConnectLabs() {
  const { t } = useTranslation();
  const { navigation } = useScreen<'ConnectLabForm'>();
  const record = useAppSelector(selectUserDetails);
  const [labs, setLabs] = useState<PartnerLab[]>([]);
  const {
    form: typed,
    check,
    fieldOf,
  } = useForm(() => ({ password: '', cpf: '', birthday: record.dataNascimentoFmt ?? '' }), {
    mistakeIn,
    checked: ['birthday'],
  });
  const [isAuthorized, setIsAuthorized] = useState(false);
  /** Counts the attempts to connect without the patient's consent. Each one points at the missing consent. */
  const [reminders, setReminders] = useState(0);
  const [isSending, setIsSending] = useState(false);
  const form = { labs, ...typed };

  const finish = useOnceInFront((answer: Answer<unknown>) => {
    if (answer.kind !== 'accepted') {
      return showAlert({ title: t('home:labExams.connectLabForm.error'), message: reasonOf(answer) });
    }
    // When the form was opened from the profile menu, it is the only screen in the stack: there is nothing to go back to.
    navigation.dispatch(StackActions.popTo('BottomTabs', { screen: 'LabExamsDashboard' }));
  });

  async function send() {
    if (!isAuthorized) return setReminders((count) => count + 1);
    setIsSending(true);
    const answer = await forPatient((token) => connectLabs(requestOf(form, record), token));
    setIsSending(false);
    if (answer.kind === 'overtaken') return;
    if (answer.kind === 'accepted') {
      const { cpf, birthday } = typed;
      keepConnectedLabs({ lab: textOf(labs), valueArray: labs, cpf, birthday, isAuthorized });
    }
    finish(answer);
  }

  return {
    labs,
    setLabs,
    typed,
    check,
    fieldOf,
    /** The CPF on file, masked. The patient types one only where this is missing. */
    cpfOnFile: hiddenCpf(record),
    consent: { value: isAuthorized, setValue: setIsAuthorized, reminders },
    canConnect: isComplete(form, record),
    isSending,
    send,
  };
}
