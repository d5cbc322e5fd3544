/** A report that a phone would have sent: the call and its arguments. Only tests read it. */
type TelemetryEntry = [call: string, ...given: unknown[]];

/** How many reports are kept. The oldest ones are removed. */
const maxEntries = 200;

export const telemetryLog: TelemetryEntry[] = [];

export async function record(...entry: TelemetryEntry) {
  telemetryLog.push(entry);
  if (telemetryLog.length > maxEntries) telemetryLog.shift();
}
