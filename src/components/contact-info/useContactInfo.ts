import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { saveContacts } from '@/core/api/patient';
import { reasonOf } from '@/core/api/reasonOf';
import { useOnceInFront } from '@/core/navigation';
import { useForm } from '@/flows/forms/useForm';
import { changeRecord } from '@/flows/registration/changeRecord';
import { showAlert } from '@/platform/alert';
import { store, useAppSelector } from '@/store';
import { selectUserDetails, storeUserDetails } from '@/store/slices/userDetails';
import { type Contacts, isValidContact } from './contactRules';

const texts = 'components:confirmContactInfo';

/** The form for missing contact data. Data that the platform already has can't be changed here. */
export function useContactInfo(onDone: () => void) {
  const { t } = useTranslation();
  const details = useAppSelector(selectUserDetails);
  const savedContacts: Contacts = { phone: details.telefoneCelular ?? '', email: details.email ?? '' };
  const [isBusy, setIsBusy] = useState(false);
  const [hasSubmitted, setHasSubmitted] = useState(false);

  const isWrong = (field: keyof Contacts, typed: Contacts) =>
    !savedContacts[field] && !isValidContact[field](typed[field]);
  const { form, fieldOf, check } = useForm<Contacts>(
    { phone: '', email: '' },
    {
      mistakeIn(field, typed) {
        if (!isWrong(field, typed) || (typed[field] === '' && !hasSubmitted)) return undefined;
        return t(`${texts}.${field === 'phone' ? 'invalidPhone' : 'invalidEmail'}`);
      },
      isSilentInFocus: true,
    },
  );

  async function handleSubmit() {
    if (savedContacts.phone && savedContacts.email) return onDone();
    setHasSubmitted(true);
    check();
    const [isPhoneWrong, isEmailWrong] = [isWrong('phone', form), isWrong('email', form)];
    if (isPhoneWrong || isEmailWrong) {
      const phone = isPhoneWrong ? `${t(`${texts}.invalidPhone`)} \n` : '';
      const email = isEmailWrong ? t(`${texts}.invalidEmail`) : '';
      return showAlert({ title: t(`${texts}.error`), message: `${phone} ${email}` });
    }
    setIsBusy(true);
    const contacts = { celular: form.phone || savedContacts.phone, email: form.email || savedContacts.email };
    const answer = await changeRecord((token) => saveContacts(contacts, token));
    setIsBusy(false);
    if (answer.kind === 'overtaken') return;
    if (answer.kind === 'accepted') {
      const now = selectUserDetails(store.getState());
      store.dispatch(storeUserDetails({ ...now, telefoneCelular: contacts.celular, email: contacts.email }));
    }
    finish(answer);
  }

  // Waits until this screen is in front again. A call may have started since, and going home would end it.
  const finish = useOnceInFront((answer: Parameters<typeof reasonOf>[0]) => {
    if (answer.kind === 'accepted') onDone();
    else showAlert({ title: t(`${texts}.error`), message: reasonOf(answer) });
  });

  return {
    isBusy,
    handleSubmit,
    /** Saved contact data is read-only. */
    fieldOf: (field: keyof Contacts) =>
      savedContacts[field] ? { value: savedContacts[field], editable: false } : fieldOf(field),
  };
}
