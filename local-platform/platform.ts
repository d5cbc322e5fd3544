import { RequestLog } from './log';
import { Realtime } from './realtime';
import { Sessions } from './sessions';
import { type Account, createWorld, type World } from './world';

/** Everything that one running platform remembers. */
export class Platform {
  readonly sessions = new Sessions();
  readonly log = new RequestLog();
  readonly realtime = new Realtime();
  private readonly worlds: World[] = [];

  constructor() {
    this.addWorld();
  }

  addWorld(): World {
    const world = createWorld(this.worlds.length + 1);
    this.worlds.push(world);
    return world;
  }

  /** Finds an account by its e-mail address or its CPF, with or without points and dash. */
  accountOf(login: unknown): Account | null {
    const text = String(login ?? '')
      .trim()
      .toLowerCase();
    const digits = text.replace(/[.-]/g, '');
    for (const { accounts } of this.worlds) {
      const found = accounts.find((account) => account.login === text || account.cpf === digits);
      if (found) return found;
    }
    return null;
  }
}
