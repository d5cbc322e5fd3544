import type { Reporter, TestCase, TestResult } from '@playwright/test/reporter';
import type { ScreenAtEnd } from './faults';

/**
 * Reports the result of each failure at once, so that a long run that is stopped early has still shown
 * its first results.
 */
export default class FaultReporter implements Reporter {
  private readonly counts = { passed: 0, 'not stuck': 0, stuck: 0 };

  onTestEnd(test: TestCase, { status }: TestResult) {
    // A run that was stopped has not failed.
    if (status === 'skipped' || status === 'interrupted') return;
    if (status === 'passed') {
      this.counts.passed += 1;
      return;
    }
    const note = test.annotations.findLast(({ type }) => type === 'screen')?.description;
    const screen: ScreenAtEnd | undefined = note && JSON.parse(note);
    const isStuck = !screen || screen.isBusy || screen.controls.length === 0;
    this.counts[isStuck ? 'stuck' : 'not stuck'] += 1;
    console.log(`\n${isStuck ? '✗ STUCK' : '· not stuck'}: ${test.parent.project()?.name}`);
    console.log(`  in "${test.title}"`);
    if (screen) console.log(`  sees: ${screen.text}\n  can tap: ${screen.controls.join(' | ') || 'nothing'}`);
  }

  onError = ({ message }: { message?: string }) => console.error(message);

  async onEnd() {
    const counts = Object.entries(this.counts).map(([end, count]) => `${count} ${end}`);
    console.log(`\n${counts.join(', ')}`);
    return { status: this.counts.stuck ? ('failed' as const) : ('passed' as const) };
  }
}
