import { useTranslation } from 'react-i18next';
import { accented } from '@/components/text/Accent';
import { isFullName } from '@/core/format/isFullName';
import { useAppDispatch } from '@/store';
import { setName } from '@/store/slices/signup';
import { FieldStep } from './FieldStep';

const texts = 'auth:newSignup.name';

export function Name() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return (
    <FieldStep
      heading={accented([`${t(`${texts}.whatIs`)} `, t(`${texts}.yourFullName`), '?'])}
      text={t(`${texts}.withIt`)}
      field={{
        label: t(`${texts}.fullName`),
        placeholder: t(`${texts}.typeFullName`),
        autoCapitalize: 'words',
        autoComplete: 'name',
        textContentType: 'name',
      }}
      isValid={isFullName}
      mistake={t(`${texts}.nameError`)}
      onAnswered={(name) => dispatch(setName({ name }))}
    />
  );
}
