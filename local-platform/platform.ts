import { openWorld } from './api';
import { Attendances } from './attendances';
import { Files } from './files';
import { Links } from './links';
import { Push } from './push';
import { Realtime } from './realtime/database';
import { Recaptcha } from './recaptcha';
import { Sessions } from './sessions';
import { VideoRooms } from './video/rooms';
import { type Account, createWorld, type World } from './world';

/** The state of one running platform. */
export class Platform {
  readonly sessions = new Sessions();
  readonly links = new Links();
  readonly realtime = new Realtime();
  readonly push = new Push();
  readonly recaptcha = new Recaptcha();
  readonly attendances: Attendances;
  readonly files: Files;
  readonly video = new VideoRooms(
    (call) => this.attendances.isAutomatic(call),
    (call) => this.attendances.markCallActive(call),
  );
  readonly worlds: World[] = [];

  constructor(origin: string) {
    this.files = new Files(origin);
    this.attendances = new Attendances(this.realtime, this.push, origin);
    this.addWorld();
  }

  addWorld(): World {
    const world = createWorld(this.worlds.length + 1);
    this.worlds.push(world);
    openWorld(world, this);
    return world;
  }

  worldOf(account: Account): World {
    const world = this.worlds.find(({ accounts }) => accounts.includes(account));
    if (!world) throw new Error(`${account.login} lives in no world.`);
    return world;
  }

  /** Finds an account by its e-mail address or CPF. The CPF may have dots and a dash. */
  accountOf(login: unknown): Account | null {
    const person = this.personOf(login);
    return person?.isNew ? null : person;
  }

  /** Like `accountOf`, but also finds people who have no account yet. */
  personOf(login: unknown): Account | null {
    const text = String(login ?? '')
      .trim()
      .toLowerCase();
    const digits = text.replace(/[.-]/g, '');
    const accounts = this.worlds.flatMap((world) => world.accounts);
    return accounts.find(({ login, patients }) => login === text || patients[0].cpf === digits) ?? null;
  }
}
