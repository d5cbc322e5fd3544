/** What a link asks the app to do. Tokens are secrets: nothing here may be logged but the kind. */
export type LinkTarget =
  | { kind: 'login' }
  | { kind: 'activation' }
  | { kind: 'admission'; token: string }
  /** `isDirect`: the form "acessodireto", which the store does not note as a sign-in by link. */
  | { kind: 'session'; token: string; page: string; isDirect: boolean }
  | { kind: 'password'; token: string; type: PasswordLink };

export type PasswordLink = 'ChangePassword' | 'ChangePasswordNew';

/** Links that name no page open the home as it is, which is what it does with a page that it doesn't know. */
const anyPage = 'qualquer valor';

/**
 * Reads a link by its path. Its words count letter by letter, and an empty part of the path is a missing one.
 * Undefined for a link that the app does not know.
 */
export function linkTarget(link: string): LinkTarget | undefined {
  const [first = '', second, third, fourth] = link.split('/').slice(3);
  const token = decoded(second);

  switch (first) {
    case 'telemed':
      return { kind: 'login' };
    case 'direcionado-clinica':
    case 'passo1':
      return { kind: 'activation' };
    case 'confirmacao':
      return token ? { kind: 'admission', token } : undefined;
    case 'redirecionar':
      return token ? { kind: 'session', token, page: third || anyPage, isDirect: false } : undefined;
    case 'redefinicao-senha':
      return token ? { kind: 'password', token, type: 'ChangePassword' } : undefined;
    case 'alterar-senha': {
      const last = decoded(fourth || third);
      return last ? { kind: 'password', token: last, type: 'ChangePasswordNew' } : undefined;
    }
  }

  const [name, query = ''] = first.split('?');
  const direct = decoded(query.replace('token=', ''));
  if (name !== 'acessodireto' || !direct) return;
  return { kind: 'session', token: direct, page: anyPage, isDirect: true };
}

/** A token as the platform knows it: in an address it may stand in escapes. */
function decoded(part = ''): string {
  try {
    return decodeURIComponent(part);
  } catch {
    return part;
  }
}
