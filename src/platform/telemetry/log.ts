/** What would have been told: service, call and what it was given. Only tests read it. */
type TelemetryEntry = [call: string, ...given: unknown[]];

const longest = 200;

export const telemetryLog: TelemetryEntry[] = [];

export async function keep(...entry: TelemetryEntry) {
  telemetryLog.push(entry);
  if (telemetryLog.length > longest) telemetryLog.shift();
}
