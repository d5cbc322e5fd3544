import { useCallback, useEffect, useState } from 'react';

const lifetimes = { danger: 5000, success: 2900 };

type Banner = {
  status: keyof typeof lifetimes;
  text: string;
  isVisible: boolean;
  /** Tells apart the same message, told again. */
  count: number;
};

/** The message at the top of a screen, which goes by itself. */
export function useBanner() {
  const [banner, setBanner] = useState<Banner>({ status: 'danger', text: '', isVisible: false, count: 0 });
  // It keeps its text while it slides away.
  const close = useCallback(() => setBanner((before) => ({ ...before, isVisible: false })), []);
  const tell = (status: Banner['status'], text: string) =>
    setBanner(({ count }) => ({ status, text, isVisible: true, count: count + 1 }));

  useEffect(() => {
    if (!banner.isVisible) return;
    const end = setTimeout(close, lifetimes[banner.status]);
    return () => clearTimeout(end);
  }, [banner, close]);

  return {
    banner,
    close,
    tellFailure: (text: string) => tell('danger', text),
    tellSuccess: (text: string) => tell('success', text),
  };
}
