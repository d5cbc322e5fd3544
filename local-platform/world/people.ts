import type { clinicSeeds } from './clinics';
import type { Patient, SignInName } from './types';

type PatientSeed = Pick<Patient, 'name' | 'birthDate' | 'sex' | 'hasAcceptedTerms'> & {
  clinic: keyof typeof clinicSeeds;
  hasPhone?: boolean;
  hasCareTeam?: boolean;
  /** Registered with the CPF of the account's first patient: a child, or the same person at another clinic. */
  sharesCpf?: boolean;
  holding?: Patient['holding'];
};

type AccountSeed = {
  user: string;
  isActive: boolean;
  isNew?: boolean;
  patients: [PatientSeed, ...PatientSeed[]];
};

export const simplePassword = 'saude123';

/** All accounts. The first patient of each account is the person who signs in. */
export const people: Record<SignInName, AccountSeed> = {
  one: {
    user: 'ana',
    isActive: true,
    patients: [
      {
        name: 'Ana Souza',
        birthDate: '14/03/1988',
        sex: 'F',
        clinic: 'central',
        hasAcceptedTerms: true,
      },
    ],
  },
  family: {
    user: 'beatriz',
    isActive: true,
    patients: [
      {
        name: 'Beatriz Lima',
        birthDate: '02/07/1984',
        sex: 'F',
        clinic: 'central',
        hasAcceptedTerms: true,
      },
      {
        name: 'Tomás Lima',
        birthDate: '21/11/2012',
        sex: 'M',
        clinic: 'small',
        hasAcceptedTerms: true,
      },
      {
        name: 'Clara Lima',
        birthDate: '09/05/2016',
        sex: 'F',
        clinic: 'guarded',
        hasAcceptedTerms: false,
      },
    ],
  },
  mfa: {
    user: 'carlos',
    isActive: true,
    patients: [
      {
        name: 'Carlos Rocha',
        birthDate: '30/01/1975',
        sex: 'M',
        clinic: 'guarded',
        hasAcceptedTerms: true,
      },
    ],
  },
  terms: {
    user: 'daniela',
    isActive: true,
    patients: [
      {
        name: 'Daniela Alves',
        birthDate: '18/09/1993',
        sex: 'F',
        clinic: 'central',
        hasAcceptedTerms: false,
      },
    ],
  },
  inactive: {
    user: 'eduardo',
    isActive: false,
    patients: [
      {
        name: 'Eduardo Nunes',
        birthDate: '05/12/1969',
        sex: 'M',
        clinic: 'central',
        hasAcceptedTerms: false,
      },
    ],
  },
  incomplete: {
    user: 'fernanda',
    isActive: true,
    patients: [
      {
        name: 'Fernanda Reis',
        birthDate: '27/06/1990',
        sex: 'F',
        clinic: 'private',
        hasAcceptedTerms: true,
        hasPhone: false,
      },
    ],
  },
  closed: {
    user: 'gustavo',
    isActive: true,
    patients: [
      {
        name: 'Gustavo Melo',
        birthDate: '11/02/1981',
        sex: 'M',
        clinic: 'night',
        hasAcceptedTerms: true,
      },
    ],
  },
  newcomer: {
    user: 'bia',
    isActive: false,
    isNew: true,
    patients: [
      {
        name: 'Bia Lima',
        birthDate: '12/08/1997',
        sex: 'F',
        clinic: 'private',
        hasAcceptedTerms: false,
      },
    ],
  },
  registered: {
    user: 'dora',
    isActive: false,
    patients: [
      {
        name: 'Dora Prado',
        birthDate: '23/04/1982',
        sex: 'F',
        clinic: 'private',
        hasAcceptedTerms: false,
      },
      {
        name: 'Caio Prado',
        birthDate: '17/08/2008',
        sex: 'M',
        clinic: 'private',
        hasAcceptedTerms: true,
        sharesCpf: true,
      },
      {
        name: 'Lia Prado',
        birthDate: '02/02/2018',
        sex: 'F',
        clinic: 'private',
        hasAcceptedTerms: true,
      },
      {
        name: 'Dora Prado',
        birthDate: '23/04/1982',
        sex: 'F',
        clinic: 'small',
        hasAcceptedTerms: false,
        sharesCpf: true,
        holding: 'TITULAR',
      },
    ],
  },
  cared: {
    user: 'ines',
    isActive: true,
    patients: [
      {
        name: 'Inês Castro',
        birthDate: '16/10/1979',
        sex: 'F',
        clinic: 'central',
        hasAcceptedTerms: true,
        hasCareTeam: true,
      },
    ],
  },
};
