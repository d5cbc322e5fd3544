import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { newToken } from './sessions';

/**
 * How a challenge ends. `ask` passes when the patient taps "I am not a robot", `silent` never ends. The others end at
 * once: `pass` with a token, `expire` and `error` without one.
 */
export type ChallengeMode = 'pass' | 'ask' | 'expire' | 'error' | 'silent';

const page = readFileSync(join(__dirname, 'pages', 'recaptcha.js'), 'utf8');

/** Stand-in for the reCAPTCHA service. Challenges use the mode `pass` unless `plan` sets another one. */
export class Recaptcha {
  private readonly planned: ChallengeMode[] = [];
  private readonly tokens = new Set<string>();

  plan(mode: ChallengeMode, times: number): void {
    for (let count = 0; count < times; count += 1) this.planned.push(mode);
  }

  /** The script that a page loads. Its challenge uses `mode`, or the next planned mode if `mode` is null. */
  script(mode: string | null): string {
    const token = newToken();
    this.tokens.add(token);
    return page.replace('{{mode}}', mode ?? this.planned.shift() ?? 'pass').replace('{{token}}', token);
  }

  /** Accepts each token once. */
  accepts(token: string | undefined): boolean {
    return this.tokens.delete(token ?? '');
  }
}
