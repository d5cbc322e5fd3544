/**
 * The mean of the middle half. Like the median, it ignores single slow rounds. It varies less than the median,
 * because a screen appears only with the next frame, so that single times differ by up to 17 ms.
 */
export function typical(values: number[]): number {
  const quarter = Math.floor(values.length / 4);
  const middle = [...values].sort((a, b) => a - b).slice(quarter, values.length - quarter);
  return middle.reduce((sum, value) => sum + value, 0) / middle.length;
}

/** The times of all rounds, grouped by the name of the measured thing. */
export class Samples {
  private readonly values = new Map<string, number[]>();

  add(times: Record<string, number>): void {
    for (const [name, time] of Object.entries(times))
      this.values.set(name, [...(this.values.get(name) ?? []), time]);
  }

  /** The first round only warms up the browser and the platform, unless there is no other. */
  of(name: string): number {
    const [first = Number.NaN, ...counted] = this.values.get(name) ?? [];
    return typical(counted.length > 0 ? counted : [first]);
  }

  names = (): string[] => [...this.values.keys()];

  all = (): number[] => this.names().map((name) => this.of(name));

  average = (): number => {
    const times = this.all();
    return times.reduce((sum, time) => sum + time, 0) / times.length;
  };

  slowest = (): string =>
    this.names().reduce((slowest, name) => (this.of(name) > this.of(slowest) ? name : slowest));
}
