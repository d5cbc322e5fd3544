import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { Checkbox } from '@/components/selection/Checkbox';
import { cpfValid } from '@/core/format/cpfValid';
import { digitsOf } from '@/core/format/digitsOf';
import { FixedField, PickedField, SectionTitle, TextField } from './fields';
import { genders, races, sexes } from './options';
import { isFixed } from './recordForm';
import type { RecordFields } from './useRecordForm';

const texts = 'auth:personalInformation';

/** The patient's personal data and contact details. */
export function PersonFields({ fields }: { fields: RecordFields }) {
  const { t } = useTranslation();
  const { record, form, fill } = fields;
  const translated = (options: typeof sexes) => options.map(([text, value]) => ({ label: t(text), value }));
  return (
    <>
      <FixedField label="civilName" value={record.nome} />
      <TextField
        fields={fields}
        name="nomeSocial"
        label="socialName"
        placeholder="socialNamePlaceholder"
        autoCapitalize="words"
      />
      {!form.flagMaeDesconhecida && (
        <TextField
          fields={fields}
          name="nomeMae"
          label={record.nomeMae ? 'motherName' : 'motherNameMandatory'}
          placeholder="motherPlaceholder"
          editable={!isFixed('nomeMae', record)}
          autoCapitalize="words"
        />
      )}
      <View style={{ paddingBottom: 32 }}>
        <Checkbox
          text={t(`${texts}.motherNameUnknown`)}
          value={Boolean(form.flagMaeDesconhecida)}
          // The mother's name keeps its text. Passing it to `fill` hides its error message.
          setValue={(isUnknown) =>
            fill({ flagMaeDesconhecida: isUnknown ? 'true' : '', nomeMae: form.nomeMae })
          }
          editable={!isFixed('flagMaeDesconhecida', record)}
        />
      </View>
      <PickedField
        fields={fields}
        name="sexo"
        label="sex"
        placeholder="sexPlaceholder"
        options={translated(sexes)}
      />
      <PickedField
        fields={fields}
        name="idGenero"
        label="genderId"
        placeholder="genderPlaceholder"
        options={translated(genders)}
      />
      <TextField
        fields={fields}
        name="dataNascimento"
        label={record.dataNascimento ? 'birthDate' : 'birthDateMandatory'}
        placeholder="datePlaceholder"
        maskType="date"
        editable={!isFixed('dataNascimento', record)}
      />
      <CpfField fields={fields} />
      <PickedField
        fields={fields}
        name="idRacaCor"
        label="raceOrColor"
        placeholder="racePlaceholder"
        options={translated(races)}
      />

      <SectionTitle text="contactInfo" />
      <FixedField label="email" value={record.email} />
      <TextField
        fields={fields}
        name="celular"
        label="phone"
        placeholder="phonePlaceholder"
        maskType="phone"
        autoComplete="tel"
      />

      <SectionTitle text="credentials" />
      <FixedField label="cpf" value={record.cpfFmt} />
      <FixedField label="email" value={record.email} />
    </>
  );
}

/** Formats a complete CPF. A shorter one stays as plain digits. */
function formatCpf(typed: string) {
  const digits = digitsOf(typed).slice(0, 11);
  return digits.replace(/^(\d{3})(\d{3})(\d{3})(\d{2})$/, '$1.$2.$3-$4');
}

/**
 * The patient can change the CPF only if they were asked to confirm their data. An invalid CPF is marked, but can be
 * sent: the platform decides about it.
 */
function CpfField({ fields }: { fields: RecordFields }) {
  const { t } = useTranslation();
  const cpfOnFile = fields.record.cpfFmt ?? '';
  if (!fields.isConfirming) return <FixedField label="cpf" value={cpfOnFile} />;
  const { value, onChangeText } = fields.fieldOf('cpf');
  return (
    <Inputfield
      label={t(`${texts}.cpf`)}
      value={value}
      onChangeText={(typed) => onChangeText(formatCpf(typed))}
      isValid={value === cpfOnFile || cpfValid(value)}
      errorMessage={t('controls:cpfInvalid')}
      inputMode="numeric"
      maxLength={14}
    />
  );
}
