import { newId } from '../ownState';
import { clinicSeeds, createClinic } from './clinics';
import { cpfOf } from './cpf';
import { people, simplePassword } from './people';
import type { Account, Patient, SignInName, World } from './types';

export type * from './types';

/**
 * Ids and logins contain the world's number, so that no two worlds share a patient, a clinic or a login. World 1
 * always exists. Its logins carry no number.
 */
export function createWorld(number: number): World {
  let lastId = number * 1000;
  const nextId = () => ++lastId;
  const clinics = {
    central: createClinic(nextId(), clinicSeeds.central),
    guarded: createClinic(nextId(), clinicSeeds.guarded),
    small: createClinic(nextId(), clinicSeeds.small),
    private: createClinic(nextId(), clinicSeeds.private),
    night: createClinic(nextId(), clinicSeeds.night),
  };

  const accounts = Object.entries(people).map(([name, seed]): Account => {
    const login = `${seed.user}${number === 1 ? '' : `.${number}`}@example.com`;
    let holdersCpf = '';
    const patients = seed.patients.map((person, index): Patient => {
      const { clinic, hasPhone = true, hasCareTeam = false, sharesCpf, holding, ...rest } = person;
      const id = nextId();
      const cpf = sharesCpf ? holdersCpf : cpfOf(id);
      holdersCpf ||= cpf;
      return {
        ...rest,
        hasCareTeam,
        accountName: name as SignInName,
        id,
        userId: nextId(),
        cpf,
        email: login,
        phone: hasPhone ? `119${80_000_000 + id}` : '',
        holding: holding ?? (index === 0 ? 'TITULAR' : 'DEPENDENTE'),
        clinic: clinics[clinic],
      };
    });
    return {
      name: name as SignInName,
      login,
      password: simplePassword,
      isActive: seed.isActive,
      isNew: seed.isNew ?? false,
      patients: patients as Account['patients'],
      hasAutoplay: true,
      mail: [],
      requests: [],
      scripted: [],
    };
  });
  return { id: String(number), accounts };
}

/** Adds a person who is unknown to all clinics and wants to create an account. */
export function addNewcomer({ accounts }: World, cpf: string): Account {
  const [known] = accounts as [Account];
  const patient: Patient = {
    ...known.patients[0],
    accountName: 'newcomer',
    id: newId(),
    userId: newId(),
    cpf,
  };
  const newcomer: Account = {
    ...known,
    name: 'newcomer',
    login: cpf,
    password: '',
    isActive: false,
    isNew: true,
    patients: [patient],
    mail: [],
    requests: [],
    scripted: [],
  };
  accounts.push(newcomer);
  return newcomer;
}
