import { clinicSeeds, createClinic } from './clinics';
import { cpfOf } from './cpf';
import { people, simplePassword } from './people';
import type { Account, SignInName, World } from './types';

export type * from './types';

/**
 * Every id of a world begins with its number, so that no two worlds share a patient, a clinic or a login.
 * World 1 is the one that always exists; its logins carry no number.
 */
export function createWorld(number: number): World {
  let lastId = number * 1000;
  const nextId = () => ++lastId;
  const clinics = {
    central: createClinic(nextId(), clinicSeeds.central),
    guarded: createClinic(nextId(), clinicSeeds.guarded),
    small: createClinic(nextId(), clinicSeeds.small),
  };

  const accounts = Object.entries(people).map(([name, seed]): Account => {
    const login = `${seed.user}${number === 1 ? '' : `.${number}`}@example.com`;
    const patients = seed.patients.map((patient, index) => {
      const id = nextId();
      return {
        id,
        userId: nextId(),
        name: patient.name,
        socialName: '',
        cpf: cpfOf(id),
        email: login,
        phone: `119${String(80_000_000 + id).slice(-8)}`,
        birthDate: patient.birthDate,
        sex: patient.sex,
        holding: index === 0 ? ('TITULAR' as const) : ('DEPENDENTE' as const),
        clinic: clinics[patient.clinic],
        hasAcceptedTerms: patient.hasAcceptedTerms,
      };
    });
    return {
      name: name as SignInName,
      login,
      cpf: patients[0]?.cpf ?? '',
      password: simplePassword,
      isActive: seed.isActive,
      patients,
    };
  });

  return { id: String(number), clinics: Object.values(clinics), accounts };
}
