type PageMessage = { fechar?: unknown; carregado?: unknown; goBack?: unknown; loading?: unknown };

export type Wish = {
  /** `close` ends the chat. `back` leaves it open for later. */
  exit?: 'close' | 'back';
  isBusy?: boolean;
};

/** What the support page wants the app to do. Other messages from the page are ignored. */
export function wishOf(text: string): Wish {
  const { fechar, carregado, goBack, loading } = recordIn(text);
  const wish: Wish = {};
  if (fechar === true) wish.exit = 'close';
  else if (carregado === true) wish.isBusy = false;
  else if (goBack === true) wish.exit = 'back';
  if (loading !== undefined) wish.isBusy = loading === true;
  return wish;
}

function recordIn(text: string): PageMessage {
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'object' && value !== null ? value : {};
  } catch {
    return {};
  }
}
