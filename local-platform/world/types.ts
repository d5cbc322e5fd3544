export type SignInName = 'one' | 'family' | 'mfa' | 'terms' | 'inactive';

export type Clinic = {
  id: number;
  name: string;
  /** The product code that analytics events are named after. */
  product: string;
  demandsSecondFactor: boolean;
  /** The clinic's configuration as the app receives it. */
  settings: Record<string, unknown>;
};

export type Patient = {
  id: number;
  userId: number;
  name: string;
  socialName: string;
  cpf: string;
  email: string;
  phone: string;
  birthDate: string;
  sex: 'FEMININO' | 'MASCULINO' | 'OUTRO' | 'NAO_INFORMADO';
  /** "TITULAR" for the holder of the plan, "DEPENDENTE" for who is on it with her. */
  holding: 'TITULAR' | 'DEPENDENTE';
  clinic: Clinic;
  hasAcceptedTerms: boolean;
};

export type Account = {
  name: SignInName;
  login: string;
  cpf: string;
  password: string;
  isActive: boolean;
  patients: Patient[];
};

export type World = { id: string; clinics: Clinic[]; accounts: Account[] };
