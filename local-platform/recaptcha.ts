import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { newToken } from './sessions';

export type ChallengeMode = 'pass' | 'ask' | 'expire' | 'error' | 'silent';

const page = readFileSync(join(__dirname, 'pages', 'recaptcha.js'), 'utf8');

/** Stands in for the reCAPTCHA service: challenges pass at once until they are told otherwise. */
export class Recaptcha {
  private readonly planned: ChallengeMode[] = [];
  private readonly tokens = new Set<string>();

  plan(mode: ChallengeMode, times: number): void {
    for (let count = 0; count < times; count += 1) this.planned.push(mode);
  }

  /** The script that a page loads; it holds the outcome of this one challenge, which its address may name. */
  script(named: string | null): string {
    const token = newToken();
    this.tokens.add(token);
    return page.replace('{{mode}}', named ?? this.planned.shift() ?? 'pass').replace('{{token}}', token);
  }

  /** Each answer to a challenge counts once. */
  accepts(token: string | undefined): boolean {
    return this.tokens.delete(token ?? '');
  }
}
