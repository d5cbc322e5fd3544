import { noShowKind } from './noShowKind';

const now = Date.parse('2026-03-25T20:00:00-03:00');

it.each([
  ['6 h 59 min ago', 1, '25/03/2026 13:01:00', 'recent'],
  ['7 h ago', 1, '25/03/2026 13:00:00', 'earlier'],
  ['at an unreadable time', 1, 'ontem', 'earlier'],
  ['for the second time', 2, '25/03/2026 19:59:00', 'repeated'],
  ['an unknown number of times', undefined, undefined, 'repeated'],
])(
  'chooses the notice for a patient who has missed a call %s',
  (_, quantidadeNoShow, dataNoShowFormatada, kind) => {
    expect(noShowKind({ quantidadeNoShow, dataNoShowFormatada }, now)).toBe(kind);
  },
);
