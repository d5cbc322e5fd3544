import { PickedField, SectionTitle, TextField } from './fields';
import { stateOptions } from './options';
import type { RecordFields } from './useRecordForm';

/** The patient's address. The postal code fills in most of it. */
export const AddressFields = ({ fields }: { fields: RecordFields }) => (
  <>
    <SectionTitle text="address" />
    <TextField
      fields={fields}
      name="cep"
      label="zipCode"
      placeholder="zipCodePlaceholder"
      maskType="cep"
      autoComplete="postal-code"
    />
    <TextField
      fields={fields}
      name="endereco"
      label="addressMandatory"
      placeholder="addressPlaceholder"
      autoComplete="address-line1"
    />
    <TextField
      fields={fields}
      name="numeroLogradouro"
      label="number"
      placeholder="numberPlaceholder"
      inputMode="numeric"
    />
    <TextField fields={fields} name="complemento" label="complement" placeholder="complementPlaceholder" />
    <TextField fields={fields} name="bairro" label="district" placeholder="districtPlaceholder" />
    <TextField fields={fields} name="cidade" label="city" placeholder="cityPlaceholder" />
    <PickedField fields={fields} name="uf" label="state" options={stateOptions} />
  </>
);
