import type { Account } from './world';

export type LoggedRequest = {
  method: string;
  path: string;
  headers: Record<string, string>;
  body: unknown;
  /** 0 when the connection was closed without an answer. */
  status: number;
};

/** A scripted answer: it stands in for the endpoint's own the next `times` times. */
export type ScriptedAnswer = {
  method: string;
  path: string;
  times: number;
  status?: number;
  body?: unknown;
  delayMs?: number;
  drop?: boolean;
};

/** What each patient's app has asked, and what it is to be told next. */
export class RequestLog {
  private readonly requests = new Map<Account, LoggedRequest[]>();
  private readonly scripted = new Map<Account, ScriptedAnswer[]>();

  add(account: Account, request: LoggedRequest): void {
    this.requests.set(account, [...this.of(account), request]);
  }

  of(account: Account): LoggedRequest[] {
    return this.requests.get(account) ?? [];
  }

  script(account: Account, answer: ScriptedAnswer): void {
    this.scripted.set(account, [...(this.scripted.get(account) ?? []), answer]);
  }

  takeScripted(account: Account, method: string, path: string): ScriptedAnswer | null {
    const answers = this.scripted.get(account) ?? [];
    const answer = answers.find((each) => each.times > 0 && matches(each, method, path));
    if (!answer) return null;
    answer.times -= 1;
    return answer;
  }
}

function matches(answer: ScriptedAnswer, method: string, path: string): boolean {
  if (answer.method !== '*' && answer.method !== method) return false;
  return answer.path === '*' || withoutLastSlash(path).endsWith(withoutLastSlash(answer.path));
}

const withoutLastSlash = (path: string) => path.replace(/\/$/, '');
