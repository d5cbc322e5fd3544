import type { Id } from './envelope';

/** A clinic where an account waits for its activation. */
export type ActivationClinic = {
  id: Id;
  /** The account's holder as a patient of this clinic. */
  idPaciente: Id;
  nome?: string;
  nomePaciente?: string;
  /** How the clinic can send the code that confirms a contact. */
  flagPermiteSms?: boolean;
  flagPermiteEmail?: boolean;
  urlTermo?: string;
};

/** The clinic's record of the holder. `token` identifies the holder until they can sign in. */
export type ActivationUserData = {
  token: string;
  cpf?: string | null;
  nome?: string | null;
  nomeMae?: string | null;
  flagMaeDesconhecida?: boolean | null;
  celular?: string | null;
  email?: string | null;
  dataNascimento?: string | null;
  cns?: string | null;
};

/** The clinic's record of a dependant. Some dependants are registered with the CPF or e-mail address of the holder. */
export type ActivationDependent = ActivationUserData & {
  idDependente: Id;
  cpfDependenteIgualTitular?: boolean;
  emailDependenteIgualTitular?: boolean;
};
