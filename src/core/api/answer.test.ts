import { isOutage, toAnswer } from './answer';

const page = '<h1>Em manutenção</h1>';
const envelope = (status: number) => ({ status, msg: '', object: true });

it.each<[string, 'envelope' | 'http', number, unknown, string]>([
  ['a page in place of the envelope', 'envelope', 200, page, 'unanswered'],
  ['a firewall that refuses', 'envelope', 403, page, 'unanswered'],
  ['a gateway with too much to do', 'envelope', 429, { error: 'Too many requests' }, 'unanswered'],
  ['an envelope that refuses', 'envelope', 200, envelope(400), 'refused'],
  ['an error page where the HTTP status gives the verdict', 'http', 403, page, 'unanswered'],
  ['no envelope at all, where the HTTP status gives the verdict', 'http', 204, '', 'refused'],
  ['a refusal in the HTTP status', 'http', 403, envelope(403), 'refused'],
  ['trouble that only the envelope tells', 'http', 200, envelope(500), 'outage'],
  ['trouble with an envelope', 'envelope', 500, envelope(500), 'outage'],
  ['a session that is over, whoever says so', 'envelope', 401, page, 'unauthorized'],
])('%s', (_, judge, httpStatus, body, kind) => {
  const answer = toAnswer({ kind: 'reply', httpStatus, body }, judge);

  expect(isOutage(answer) ? 'outage' : answer.kind).toBe(kind);
});

it('leaves out the entries of a list that are null', () => {
  const body = { status: 200, object: [null, { id: 1 }, null, 0] };
  expect(toAnswer({ kind: 'reply', httpStatus: 200, body })).toMatchObject({ object: [{ id: 1 }, 0] });
});
