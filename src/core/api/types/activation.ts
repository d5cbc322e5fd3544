import type { Id } from './envelope';

/** A clinic in which an account waits for its activation. */
export type ActivationClinic = {
  id: Id;
  /** The holder of the account, as this clinic knows her. */
  idPaciente: Id;
  nome?: string;
  nomePaciente?: string;
  /** By which ways the clinic sends the code that proves a contact. */
  flagPermiteSms?: boolean;
  flagPermiteEmail?: boolean;
  urlTermo?: string | null;
};

/** What the clinic has on file of the holder; `token` speaks for her until she can sign in. */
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

/** The same of somebody who is on the holder's plan; some are registered with the holder's own CPF or e-mail. */
export type ActivationDependent = ActivationUserData & {
  idDependente: Id;
  cpfDependenteIgualTitular?: boolean;
  emailDependenteIgualTitular?: boolean;
};
