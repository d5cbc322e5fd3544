import { useTranslation } from 'react-i18next';
import { accented } from '@/components/text/Accent';
import { isBirthDate } from '@/core/format/isBirthDate';
import { useAppDispatch } from '@/store';
import { setBirthday } from '@/store/slices/signup';
import { FieldStep } from './FieldStep';

const texts = 'auth:newSignup.birthday';

export function Birthday() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return (
    <FieldStep
      heading={accented([`${t(`${texts}.whatIsYour`)} `, t(`${texts}.birthDate`), '?'])}
      text={t(`${texts}.typeBirthDate`)}
      field={{ label: t(`${texts}.birthDate2`), placeholder: 'Ex.: dd/mm/aaaa', maskType: 'date' }}
      isValid={(text) => isBirthDate(text, { orToday: true })}
      mistake={t(`${texts}.invalidBirthDate`)}
      marksSuccessAtOnce
      onAnswered={(birthday) => dispatch(setBirthday({ birthday }))}
    />
  );
}
