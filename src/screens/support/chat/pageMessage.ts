type PageMessage = { fechar?: unknown; carregado?: unknown; goBack?: unknown; loading?: unknown };

export type PageRequest = {
  /** `close` ends the chat. `back` leaves it open for later. */
  exit?: 'close' | 'back';
  isBusy?: boolean;
};

/** What the support page wants the app to do. Other messages from the page are ignored. */
export function pageRequestIn(text: string): PageRequest {
  const { fechar, carregado, goBack, loading } = parseMessage(text);
  const request: PageRequest = {};
  if (fechar === true) request.exit = 'close';
  else if (carregado === true) request.isBusy = false;
  else if (goBack === true) request.exit = 'back';
  if (loading !== undefined) request.isBusy = loading === true;
  return request;
}

function parseMessage(text: string): PageMessage {
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'object' && value !== null ? value : {};
  } catch {
    return {};
  }
}
