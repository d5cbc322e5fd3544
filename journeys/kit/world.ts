import type { PushMessage } from '../../local-platform/push';
import type { LoggedRequest, Mail, ScriptedAnswer, SignInName } from '../../local-platform/world';
import type { Appointment, PatientDetails } from '../../src/core/api/types';

type Profile = { patientId: number; clinicId: number; name: string; cpf: string };
export type Login = { login: string; password: string; profiles: [Profile, ...Profile[]] };

type Script = Partial<ScriptedAnswer>;

/** The value of `times` for an answer to all requests: no journey sends the same request more often. */
export const everyTime = 99;

/**
 * A separate set of patients on the local platform for one test: their logins, the requests of their apps, and the
 * platform's next answers.
 */
export class World {
  private constructor(
    private readonly platform: string,
    readonly logins: Record<SignInName, Login>,
  ) {}

  static async create(platform: string): Promise<World> {
    const { logins } = await send(platform, 'POST', 'world');
    return new World(platform, logins);
  }

  /** The requests of this patient's app, oldest first. `path` keeps only those whose address ends with it. */
  async requestsOf(name: SignInName, path = ''): Promise<LoggedRequest[]> {
    const requests: LoggedRequest[] = await this.request('GET', `requests?login=${this.logins[name].login}`);
    return requests.filter((request) => request.path.replace(/\/$/, '').endsWith(path));
  }

  /** The upcoming appointments on the platform, for the profile that this login's app used last. */
  async upcomingOf(name: SignInName): Promise<Pick<Appointment, 'idAtendimento' | 'dataAtendimentoFmt'>[]> {
    const token = (await this.requestsOf(name)).findLast(({ headers }) => headers.token)?.headers.token ?? '';
    const path = 'api/integration/app-paciente/atendimento/listar/proximos';
    const answer = await fetch(`${this.platform}/${path}`, { headers: { token } });
    return (await answer.json()).object;
  }

  mailOf = (name: SignInName): Promise<Mail[]> =>
    this.request('GET', `mail?login=${this.logins[name].login}`);

  /** Sets the next answers to this patient's app: another status or body, a delay, or no answer. */
  scriptAnswer = (name: SignInName, script: Script): Promise<void> => this.post(name, 'answers', script);

  /** Ends the session. With `refresh`, its refresh token becomes invalid too, so the app cannot renew the session. */
  expire = (name: SignInName, { refresh = false } = {}): Promise<void> =>
    this.post(name, 'expire', { refresh });

  /** Changes settings and services of all clinics of this login. */
  changeClinic = (name: SignInName, settings: Record<string, unknown>): Promise<void> =>
    this.post(name, 'clinic', { settings });

  /** Changes the personal data of the login's first profile, such as a missing address. */
  changeRecord = (name: SignInName, details: PatientDetails): Promise<void> =>
    this.post(name, 'record', { details });

  /** Creates a link as in the platform's mails. It replaces "{token}" in `path` with a valid token. */
  async link(name: SignInName, path: string): Promise<string> {
    return (await this.post(name, 'links', { path })).link;
  }

  push = (name: SignInName, message: PushMessage): Promise<void> => this.post(name, 'push', message);

  /** Whether this patient's app is open, so that it would receive a push message immediately. */
  isAppOpen = async (name: SignInName): Promise<boolean> =>
    (await this.request('GET', `push?login=${this.logins[name].login}`)).isOpen;

  /** Sets whether a professional automatically answers this patient in the queue. On by default. */
  autoplay = (name: SignInName, on: boolean): Promise<void> => this.post(name, 'autoplay', { on });

  /** A professional calls the patient without a wait in the queue. Resolves to the id of the consultation. */
  async call(name: SignInName, meeting: 'VONAGE' | 'TORVIX' = 'VONAGE'): Promise<number> {
    return (await this.post(name, 'calls', { meeting })).id;
  }

  hangUp = (attendance: number): Promise<void> => this.request('POST', `attendances/${attendance}/end`);

  readonly realtime = {
    put: (path: string, value: unknown): Promise<void> => this.request('PUT', `realtime/${path}`, value),
    remove: (path: string): Promise<void> => this.request('DELETE', `realtime/${path}`),
  };

  /** The paths of a profile's nodes in the realtime database. */
  nodesOf(name: SignInName, index = 0) {
    const { clinicId, patientId } = this.logins[name].profiles[index] as Profile;
    return {
      immediate: `filaAtendimento/${clinicId}/imediato/${patientId}`,
      scheduled: `filaAtendimento/${clinicId}/agendado/${patientId}`,
      attachments: `anexos/${clinicId}/${patientId}`,
      noShow: `noshow/${clinicId}/${patientId}`,
    };
  }

  private post = (name: SignInName, what: string, fields: object) =>
    this.request('POST', what, { ...fields, login: this.logins[name].login });

  private request = (method: string, what: string, body?: unknown) => send(this.platform, method, what, body);
}

async function send(platform: string, method: string, what: string, body?: unknown) {
  const answer = await fetch(`${platform}/control/${what}`, {
    method,
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  if (!answer.ok) throw new Error(`${method} /control/${what}: ${await answer.text()}`);
  return answer.json();
}
