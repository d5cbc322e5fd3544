import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { newToken } from './sessions';

export type ChallengeMode = 'pass' | 'ask' | 'expire' | 'error' | 'silent';

const page = readFileSync(join(__dirname, 'pages', 'recaptcha.js'), 'utf8');

/** Stand-in for the reCAPTCHA service. Challenges pass at once unless `plan` sets another outcome. */
export class Recaptcha {
  private readonly planned: ChallengeMode[] = [];
  private readonly tokens = new Set<string>();

  plan(mode: ChallengeMode, times: number): void {
    for (let count = 0; count < times; count += 1) this.planned.push(mode);
  }

  /** The script that a page loads, with the outcome of its challenge: the named mode, else the next planned one. */
  script(named: string | null): string {
    const token = newToken();
    this.tokens.add(token);
    return page.replace('{{mode}}', named ?? this.planned.shift() ?? 'pass').replace('{{token}}', token);
  }

  /** Accepts each token once. */
  accepts(token: string | undefined): boolean {
    return this.tokens.delete(token ?? '');
  }
}
