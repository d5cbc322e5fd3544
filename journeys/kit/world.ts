import type { PushMessage } from '../../local-platform/push';
import type { LoggedRequest, Mail, ScriptedAnswer, SignInName } from '../../local-platform/world';
import type { Appointment, PatientDetails } from '../../src/core/api/types';

type Profile = { patientId: number; clinicId: number; name: string; cpf: string };
export type Login = { login: string; password: string; profiles: [Profile, ...Profile[]] };

type Script = Partial<ScriptedAnswer>;

/** A world of this test alone: who can sign in, what their apps have sent, and what the platform does next. */
export class World {
  private constructor(
    private readonly platform: string,
    readonly logins: Record<SignInName, Login>,
  ) {}

  static async create(platform: string): Promise<World> {
    const { logins } = await send(platform, 'POST', 'world');
    return new World(platform, logins);
  }

  /** What the app of this patient has sent, oldest first; `path` keeps the requests whose address ends so. */
  async requestsOf(name: SignInName, path = ''): Promise<LoggedRequest[]> {
    const requests: LoggedRequest[] = await this.ask('GET', `requests?login=${this.logins[name].login}`);
    return requests.filter((request) => request.path.replace(/\/$/, '').endsWith(path));
  }

  /** The appointments that the platform has for the patient in whose name this login's app has asked last. */
  async upcomingOf(name: SignInName): Promise<Pick<Appointment, 'idAtendimento' | 'dataAtendimentoFmt'>[]> {
    const token = (await this.requestsOf(name)).findLast(({ headers }) => headers.token)?.headers.token ?? '';
    const path = 'api/integration/app-paciente/atendimento/listar/proximos';
    const answer = await fetch(`${this.platform}/${path}`, { headers: { token } });
    return (await answer.json()).object;
  }

  mailOf = (name: SignInName): Promise<Mail[]> => this.ask('GET', `mail?login=${this.logins[name].login}`);

  /** Scripts the next answers to this patient's app: another status or body, late, or none at all. */
  answer = (name: SignInName, script: Script): Promise<void> => this.tell(name, 'answers', script);

  /** Ends the session, which the app may renew unless `refresh` ends that too. */
  expire = (name: SignInName, { refresh = false } = {}): Promise<void> =>
    this.tell(name, 'expire', { refresh });

  /** Changes the settings and services of the clinics that this login belongs to. */
  changeClinic = (name: SignInName, settings: Record<string, unknown>): Promise<void> =>
    this.tell(name, 'clinic', { settings });

  /** Changes what is on file of the patient who signs in, such as an address that is missing. */
  changeRecord = (name: SignInName, details: PatientDetails): Promise<void> =>
    this.tell(name, 'record', { details });

  /** Makes a link as the platform mails it, with "{token}" in `path` filled in. */
  async link(name: SignInName, path: string): Promise<string> {
    return (await this.tell(name, 'links', { path })).link;
  }

  push = (name: SignInName, message: PushMessage): Promise<void> => this.tell(name, 'push', message);

  /** Whether the platform's messages find the app open. */
  isAppOpen = async (name: SignInName): Promise<boolean> =>
    (await this.ask('GET', `push?login=${this.logins[name].login}`)).isOpen;

  autoplay = (name: SignInName, on: boolean): Promise<void> => this.tell(name, 'autoplay', { on });

  /** A professional calls the patient, without the wait in the queue. Answers with the attendance's id. */
  async call(name: SignInName, meeting: 'VONAGE' | 'TORVIX' = 'VONAGE'): Promise<number> {
    return (await this.tell(name, 'calls', { meeting })).id;
  }

  hangUp = (attendance: number): Promise<void> => this.ask('POST', `attendances/${attendance}/end`);

  readonly realtime = {
    put: (path: string, value: unknown): Promise<void> => this.ask('PUT', `realtime/${path}`, value),
    remove: (path: string): Promise<void> => this.ask('DELETE', `realtime/${path}`),
  };

  /** The realtime nodes of one of the login's profiles. */
  nodesOf(name: SignInName, index = 0) {
    const { clinicId, patientId } = this.logins[name].profiles[index] as Profile;
    return {
      immediate: `filaAtendimento/${clinicId}/imediato/${patientId}`,
      scheduled: `filaAtendimento/${clinicId}/agendado/${patientId}`,
      attachments: `anexos/${clinicId}/${patientId}`,
      noShow: `noshow/${clinicId}/${patientId}`,
    };
  }

  private tell = (name: SignInName, what: string, fields: object) =>
    this.ask('POST', what, { ...fields, login: this.logins[name].login });

  private ask = (method: string, what: string, body?: unknown) => send(this.platform, method, what, body);
}

async function send(platform: string, method: string, what: string, body?: unknown) {
  const answer = await fetch(`${platform}/control/${what}`, {
    method,
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  if (!answer.ok) throw new Error(`${method} /control/${what}: ${await answer.text()}`);
  return answer.json();
}
