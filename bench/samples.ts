export function median(values: number[]): number {
  return [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;
}

/** The times of several rounds, by what was measured. */
export class Samples {
  private readonly values = new Map<string, number[]>();

  add(times: Record<string, number>): void {
    for (const [name, time] of Object.entries(times))
      this.values.set(name, [...(this.values.get(name) ?? []), time]);
  }

  of = (name: string): number => median(this.values.get(name) ?? []);

  names = (): string[] => [...this.values.keys()];

  /** What all of them take together. */
  total = (): number => this.names().reduce((sum, name) => sum + this.of(name), 0);
}

/** The same things of the app and of its yardstick. */
export class Pairs {
  readonly app = new Samples();
  readonly yardstick = new Samples();

  private ratio = (name: string) => this.app.of(name) / this.yardstick.of(name);

  /** What is furthest behind its yardstick. */
  worst = (): string =>
    this.app.names().reduce((worst, name) => (this.ratio(name) > this.ratio(worst) ? name : worst));
}
