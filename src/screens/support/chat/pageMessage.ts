type PageMessage = { fechar?: unknown; carregado?: unknown; goBack?: unknown; loading?: unknown };

export type Wish = {
  /** `close` ends the chat, `back` keeps it for later. */
  exit?: 'close' | 'back';
  isBusy?: boolean;
};

/** What the support page asks the app for. It may post other things too, which mean nothing here. */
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
