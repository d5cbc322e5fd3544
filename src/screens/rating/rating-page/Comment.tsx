import { useTranslation } from 'react-i18next';
import { Text } from '@/components/text/Text';
import { Textbox } from '@/components/textbox/Textbox';

type Props = {
  section: 'rateProfessional' | 'rateOurPlatform' | 'cannotConsult';
  placeholder: string;
  onChange: (comment: string) => void;
};

/** A field for a comment, with a note on who may read it. */
export function Comment({ section, placeholder, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <Textbox placeholder={placeholder} onChangeValue={onChange} />
      <Text quiet size="caption">
        {t(`screens:rateUs.${section}.yourComment`)}
      </Text>
    </>
  );
}
