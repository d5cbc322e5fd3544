export function median(values: number[]): number {
  return [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;
}

/** The times of several rounds, by what was measured. */
export class Samples<Name extends string> {
  private readonly values = new Map<Name, number[]>();

  add(times: Partial<Record<Name, number>>): void {
    for (const [name, time] of Object.entries(times) as [Name, number][])
      this.values.set(name, [...(this.values.get(name) ?? []), time]);
  }

  of = (name: Name): number => median(this.values.get(name) ?? []);

  all = (): [name: Name, time: number][] => [...this.values.keys()].map((name) => [name, this.of(name)]);
}
