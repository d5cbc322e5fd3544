export type Goal = {
  /** What is measured. */
  what: string;
  /** The longest time (ms) on an old phone that doesn't bother a patient. */
  limit?: number;
  /** The reason for `limit`. */
  because?: string;
  /**
   * The highest allowed ratio of the value to its yardstick (see `Figures`). It is set a quarter above the results of
   * two runs on a quiet machine, to notice when the app slowly gets worse.
   */
  guard?: number;
};

/** All goals, in the order of the printed table. */
export const goals = {
  signIn: {
    what: 'the sign-in screen after the app is opened',
    limit: 2000,
    because: 'After two seconds a patient who is ill wonders whether the app works.',
    guard: 1.8,
  },
  home: {
    what: 'the home screen after "Acessar conta"',
    limit: 1000,
    because: 'A button that seems to do nothing for a second is tapped again.',
    guard: 1.35,
  },
  averageScreen: {
    what: 'the next screen after a tap, on average',
    limit: 120,
    because: 'Up to about a tenth of a second, the next screen seems to be there at once.',
    guard: 2.5,
  },
  slowestScreen: {
    what: 'the slowest next screen',
    limit: 200,
    because: 'After a fifth of a second, the patient notices the wait.',
  },
  scripts: {
    what: 'running the scripts of the next screen, on average',
    // Patients don't wait for all of these scripts, but they use up the battery.
    guard: 3.8,
  },
  readySheet: {
    what: 'the ready sheet when the call begins',
    limit: 1000,
    because: 'The professional is waiting already.',
    guard: 0.8,
  },
  pictures: {
    what: 'both videos after "Iniciar consulta"',
    limit: 2000,
    because: 'After two seconds without a video, both sides wonder whether the other one is there.',
    guard: 1.8,
  },
  appointments: {
    what: 'a slow frame in a list of 600 appointments',
    limit: 100,
    because: 'A list that stops for a tenth of a second no longer follows the finger.',
    guard: 1.85,
  },
  professionals: {
    what: 'a slow frame in a list of 200 professionals',
    limit: 100,
    because: 'A list that stops for a tenth of a second no longer follows the finger.',
    guard: 2.9,
  },
  memory: {
    what: 'memory after 20 consultations, compared with the second',
    // A higher value means that each consultation leaves something in memory, until the phone closes the app.
    guard: 1.1,
  },
} satisfies Record<string, Goal>;

/**
 * The results of a run. Each value of the app has a yardstick: a similar value from the same run, such as the time that
 * an almost empty app needs. Their ratio hardly depends on the speed of the computer.
 */
export type Figures = Partial<Record<keyof typeof goals, [value: number, yardstick: number]>>;

/** One part of the measurements. It runs in rounds, and the first round is a warm-up that doesn't count. */
export type Part = {
  rounds: number;
  round(): Promise<void>;
  figures(): Figures;
  notes?(): string[];
};
