import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Id } from '@/core/api/types';
import { replaceFields, typeStartsWith } from '../fieldActions';
import type { RootState } from '../rootReducer';

type SignupState = {
  step: number;
  /** The id of the unfinished registration on the platform. */
  id: Id;
  clinicId: Id;
  /** The holder of the health plan. */
  titularData: { id?: Id; name?: string; cpf?: string };
  cpf: string;
  name: string;
  birthday: string;
  createAccount: boolean;
  hasHealthInsurance: boolean;
  contacts: { email: string; phone: string };
  beneficiary: string;
  healthInsurance: string;
  healthInsuranceNumber: string;
};

/**
 * The creators below read their type strings from these objects, so each string is written once.
 */
export const SetStepAction = { type: '@signup/SET_STEP' } as const;
export const SetPreSignupIdAction = { type: '@signup/SET_PRE_SIGNUP_ID' } as const;
export const SetClinicIdAction = { type: '@signup/SET_CLINIC_ID' } as const;
export const SetHasHealthInsuranceAction = { type: '@signup/SET_HAS_HEALTH_INSURANCE' } as const;
export const SetCPFAction = { type: '@signup/SET_CPF' } as const;
export const SetTitularDataAction = { type: '@signup/SET_TITULAR_DATA' } as const;
export const SetBirthdayAction = { type: '@signup/SET_BIRTHDAY' } as const;
export const SetNameAction = { type: '@signup/SET_NAME' } as const;
export const SetContactsAction = { type: '@signup/SET_CONTACTS' } as const;
export const SetHealthInsuranceAction = { type: '@signup/SET_HEALTH_INSURANCE' } as const;
export const SetHealthInsuranceNumberAction = { type: '@signup/SET_HEALTH_INSURANCE_NUMBER' } as const;
export const SetBeneficiaryAction = { type: '@signup/SET_BENEFICIARY' } as const;
export const SetCreateAccountAction = { type: '@signup/SET_CREATE_ACCOUNT' } as const;
export const ResetSignupAction = { type: '@signup/RESET_SIGNUP' } as const;

/**
 * Builds a creator that takes an object and copies just the named field into the payload:
 * setStep({ step: 4 }) gives { step: 4 }, and further properties of the argument are dropped. The
 * cast is needed because TypeScript widens a computed key to an index signature.
 */
const setter = <Field extends keyof SignupState>({ type }: { type: string }, field: Field) =>
  createAction(type, (fields: Pick<SignupState, Field>) => ({
    payload: { [field]: fields[field] } as Pick<SignupState, Field>,
  }));

export const setStep = setter(SetStepAction, 'step');
export const setPreSignupId = setter(SetPreSignupIdAction, 'id');
export const setClinicId = setter(SetClinicIdAction, 'clinicId');
export const setHasHealthInsurance = setter(SetHasHealthInsuranceAction, 'hasHealthInsurance');
export const setCPF = setter(SetCPFAction, 'cpf');
export const setTitularData = setter(SetTitularDataAction, 'titularData');
export const setBirthday = setter(SetBirthdayAction, 'birthday');
export const setName = setter(SetNameAction, 'name');
export const setHealthInsurance = setter(SetHealthInsuranceAction, 'healthInsurance');
export const setHealthInsuranceNumber = setter(SetHealthInsuranceNumberAction, 'healthInsuranceNumber');
export const setBeneficiary = setter(SetBeneficiaryAction, 'beneficiary');
export const setCreateAccount = setter(SetCreateAccountAction, 'createAccount');
/**
 * contacts is a nested record, so this creator takes email and phone directly and wraps them; one
 * made by setter would expect { contacts: { email, phone } }.
 */
export const setContacts = createAction(
  SetContactsAction.type,
  ({ email, phone }: SignupState['contacts']) => ({ payload: { contacts: { email, phone } } }),
);
export const resetSignup = createAction(ResetSignupAction.type);

const initialState: SignupState = {
  step: 1,
  id: '',
  clinicId: '',
  titularData: {},
  cpf: '',
  name: '',
  birthday: '',
  createAccount: true,
  hasHealthInsurance: true,
  contacts: { email: '', phone: '' },
  beneficiary: '',
  healthInsurance: '',
  healthInsuranceNumber: '',
};

export const signupReducer = createReducer(initialState, (builder) => {
  builder.addCase(resetSignup, () => initialState).addMatcher(typeStartsWith('@signup/SET_'), replaceFields);
});

export const selectSignup = (state: RootState) => state.signup;
