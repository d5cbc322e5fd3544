/** The place of an option within its question, and the profile that it speaks for. */
export type QuizAnswer = '1' | '2' | '3';

/** Who she is by most of her answers. Ready is only who says so more often than anything else. */
export function profileOf(answers: string[]): QuizAnswer {
  const [ready = 0, unsure = 0, later = 0] = ['1', '2', '3'].map(
    (profile) => answers.filter((answer) => answer === profile).length,
  );
  if (ready > unsure && ready > later) return '1';
  return unsure >= later && unsure >= ready ? '2' : '3';
}
