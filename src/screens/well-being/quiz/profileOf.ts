/**
 * The position of an option in its question. Each position stands for one profile: ready for work,
 * unsure, not ready yet.
 */
export type QuizAnswer = '1' | '2' | '3';

/** The profile that most answers stand for. In a tie, "unsure" comes first, then "not ready yet". */
export function profileOf(answers: string[]): QuizAnswer {
  const [ready = 0, unsure = 0, later = 0] = ['1', '2', '3'].map(
    (profile) => answers.filter((answer) => answer === profile).length,
  );
  if (ready > unsure && ready > later) return '1';
  return unsure >= later && unsure >= ready ? '2' : '3';
}
