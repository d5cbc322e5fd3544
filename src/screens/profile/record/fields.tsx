import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { Picker } from '@/components/selection/Picker';
import type { Option } from '@/components/selection/types';
import { Text } from '@/components/text/Text';
import type { TextKey } from '@/core/i18n';
import type { Field } from './recordForm';
import type { RecordFields } from './useRecordForm';

const texts = 'auth:personalInformation';

/** The last part of a text key of this screen. */
type TextName = TextKey extends infer Key
  ? Key extends `${typeof texts}.${infer Name}`
    ? Name
    : never
  : never;

type FieldProps = { fields: RecordFields; name: Field; label: TextName; placeholder?: TextName };
type InputProps = Pick<
  ComponentProps<typeof Inputfield>,
  'maskType' | 'editable' | 'inputMode' | 'autoCapitalize' | 'autoComplete'
>;

/** A field of the record in which the patient types. */
export function TextField({ fields, name, label, placeholder, ...input }: FieldProps & InputProps) {
  const { t } = useTranslation();
  return (
    <View {...fields.order.trackPosition(name)}>
      <Inputfield
        {...fields.fieldOf(name)}
        {...fields.order.returnKeyProps(name)}
        {...input}
        label={t(`${texts}.${label}`)}
        placeholder={placeholder && t(`${texts}.${placeholder}`)}
      />
    </View>
  );
}

/** A field that only the clinic can change. */
export function FixedField({ label, value }: { label: TextName; value?: string }) {
  const { t } = useTranslation();
  return <Inputfield label={t(`${texts}.${label}`)} value={value ?? ''} editable={false} />;
}

/** A field of the record with a list of options. */
export function PickedField({
  fields,
  name,
  label,
  placeholder,
  options,
}: FieldProps & { options: Option<string>[] }) {
  const { t } = useTranslation();
  const { value, onChangeText, isValid, errorMessage } = fields.fieldOf(name);
  return (
    <View {...fields.order.trackPosition(name)} style={{ minHeight: fieldHeight }}>
      <Picker
        label={t(`${texts}.${label}`)}
        placeholder={placeholder && t(`${texts}.${placeholder}`)}
        options={options}
        value={value}
        onValueSelected={(choice) => onChangeText(choice ?? '')}
        isValid={isValid}
        errorMessage={errorMessage}
      />
    </View>
  );
}

/** The height of a text field, with the space for its error message. */
const fieldHeight = 76;

export function SectionTitle({ text }: { text: TextName }) {
  const { t } = useTranslation();
  return (
    <Text role="heading" face="bold" size="subtitle" style={{ paddingTop: 8, paddingBottom: 16 }}>
      {t(`${texts}.${text}`)}
    </Text>
  );
}
