import { PickedField, SectionTitle, TextField } from './fields';
import { stateOptions } from './options';
import type { RecordFields } from './useRecordForm';

/** The patient's address. The postal code fills in most of it. */
export const AddressFields = ({ of }: { of: RecordFields }) => (
  <>
    <SectionTitle text="address" />
    <TextField
      of={of}
      name="cep"
      label="zipCode"
      placeholder="zipCodePlaceholder"
      maskType="cep"
      autoComplete="postal-code"
    />
    <TextField
      of={of}
      name="endereco"
      label="addressMandatory"
      placeholder="addressPlaceholder"
      autoComplete="address-line1"
    />
    <TextField
      of={of}
      name="numeroLogradouro"
      label="number"
      placeholder="numberPlaceholder"
      inputMode="numeric"
    />
    <TextField of={of} name="complemento" label="complement" placeholder="complementPlaceholder" />
    <TextField of={of} name="bairro" label="district" placeholder="districtPlaceholder" />
    <TextField of={of} name="cidade" label="city" placeholder="cityPlaceholder" />
    <PickedField of={of} name="uf" label="state" options={stateOptions} />
  </>
);
