import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Choice } from '@/components/selection/Choice';
import { PickedField, SectionTitle, TextField } from './fields';
import { nationalities, stateOptions } from './options';
import { isForeign } from './recordForm';
import type { RecordFields } from './useRecordForm';

const texts = 'auth:personalInformation';

/** The patient's nationality, documents and health plan. */
export function DocumentFields({ fields }: { fields: RecordFields }) {
  const { t } = useTranslation();
  const { onChangeText: chooseNationality, value: nationality } = fields.fieldOf('idNacionalidade');

  function choose(choice: string) {
    chooseNationality(choice);
    // Foreigners have to choose their country, so the list must not stay missing after a failure.
    if (fields.countries.step === 'unreachable') fields.countries.reload();
  }

  return (
    <>
      <SectionTitle text="nationality" />
      <View {...fields.order.trackPosition('idNacionalidade')} style={{ paddingBottom: 24 }}>
        <Choice
          label={t(`${texts}.nationality`)}
          options={nationalities.map(([text, value]) => ({ label: t(text), value }))}
          value={nationality}
          onChosen={({ value }) => choose(String(value))}
          isRow
        />
      </View>
      {isForeign(fields.form) && (
        <>
          <PickedField
            fields={fields}
            name="idPais"
            label="country"
            options={(fields.countries.value ?? []).map(({ key, value }) => ({
              label: value,
              value: String(key),
            }))}
          />
          <TextField
            fields={fields}
            name="passaporte"
            label="passportNumber"
            placeholder="passportNumberPlaceholder"
            autoCapitalize="characters"
          />
          <TextField
            fields={fields}
            name="dataEmissaoPassaporte"
            label="issuePassportDate"
            placeholder="datePlaceholder"
            maskType="date"
          />
          <TextField
            fields={fields}
            name="dataVencimentoPassaporte"
            label="passportDueDate"
            placeholder="datePlaceholder"
            maskType="date"
          />
        </>
      )}

      <SectionTitle text="personalDocuments" />
      <TextField fields={fields} name="rg" label="rg" placeholder="rgPlaceholder" inputMode="numeric" />
      <TextField
        fields={fields}
        name="dataEmissaoRG"
        label="rgEmission"
        placeholder="datePlaceholder"
        maskType="date"
      />
      <TextField
        fields={fields}
        name="orgaoEmissorRG"
        label="issuer"
        placeholder="issuerPlaceholder"
        autoCapitalize="characters"
      />
      <PickedField
        fields={fields}
        name="estadoNascimento"
        label="bornState"
        placeholder="bornStatePlaceholder"
        options={stateOptions}
      />
      <TextField
        fields={fields}
        name="municipioNascimento"
        label="bornCity"
        placeholder="bornCityPlaceholder"
      />
      <TextField fields={fields} name="cns" label="cns" placeholder="cnsPlaceholder" maskType="cns" />

      <SectionTitle text="healthPlan" />
      <TextField
        fields={fields}
        name="numeroCarteiraConvenio"
        label="littleWallet"
        placeholder="littleWalletNumber"
      />
    </>
  );
}
