import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Choice } from '@/components/selection/Choice';
import { PickedField, SectionTitle, TextField } from './fields';
import { nationalities, stateOptions } from './options';
import { isForeign } from './recordForm';
import type { RecordFields } from './useRecordForm';

const texts = 'auth:personalInformation';

/** The patient's nationality, documents and health plan. */
export function DocumentFields({ of }: { of: RecordFields }) {
  const { t } = useTranslation();
  const { onChangeText: chooseNationality, value: nationality } = of.fieldOf('idNacionalidade');

  function choose(choice: string) {
    chooseNationality(choice);
    if (of.countries.step === 'unreachable') of.countries.ask();
  }

  return (
    <>
      <SectionTitle text="nationality" />
      <View {...of.order.noteTop('idNacionalidade')} style={{ paddingBottom: 24 }}>
        <Choice
          label={t(`${texts}.nationality`)}
          options={nationalities.map(([text, value]) => ({ label: t(text), value }))}
          value={nationality}
          onChosen={({ value }) => choose(String(value))}
          isRow
        />
      </View>
      {isForeign(of.form) && (
        <>
          <PickedField
            of={of}
            name="idPais"
            label="country"
            options={(of.countries.value ?? []).map(({ key, value }) => ({
              label: value,
              value: String(key),
            }))}
          />
          <TextField
            of={of}
            name="passaporte"
            label="passportNumber"
            placeholder="passportNumberPlaceholder"
            autoCapitalize="characters"
          />
          <TextField
            of={of}
            name="dataEmissaoPassaporte"
            label="issuePassportDate"
            placeholder="datePlaceholder"
            maskType="date"
          />
          <TextField
            of={of}
            name="dataVencimentoPassaporte"
            label="passportDueDate"
            placeholder="datePlaceholder"
            maskType="date"
          />
        </>
      )}

      <SectionTitle text="personalDocuments" />
      <TextField of={of} name="rg" label="rg" placeholder="rgPlaceholder" inputMode="numeric" />
      <TextField
        of={of}
        name="dataEmissaoRG"
        label="rgEmission"
        placeholder="datePlaceholder"
        maskType="date"
      />
      <TextField
        of={of}
        name="orgaoEmissorRG"
        label="issuer"
        placeholder="issuerPlaceholder"
        autoCapitalize="characters"
      />
      <PickedField
        of={of}
        name="estadoNascimento"
        label="bornState"
        placeholder="bornStatePlaceholder"
        options={stateOptions}
      />
      <TextField of={of} name="municipioNascimento" label="bornCity" placeholder="bornCityPlaceholder" />
      <TextField of={of} name="cns" label="cns" placeholder="cnsPlaceholder" maskType="cns" />

      <SectionTitle text="healthPlan" />
      <TextField
        of={of}
        name="numeroCarteiraConvenio"
        label="littleWallet"
        placeholder="littleWalletNumber"
      />
    </>
  );
}
