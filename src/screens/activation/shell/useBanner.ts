import { useCallback, useEffect, useState } from 'react';

/**
 * How long (ms) a message is shown. A success message closes just before the next screen opens after `readingTime`.
 */
const lifetimes = { danger: 5000, success: 2900 };

type Banner = {
  status: keyof typeof lifetimes;
  text: string;
  isVisible: boolean;
  /** Changes with every message, so that a repeated message is shown as a new one. */
  count: number;
};

/** The message at the top of a screen. It closes automatically. */
export function useBanner() {
  const [banner, setBanner] = useState<Banner>({ status: 'danger', text: '', isVisible: false, count: 0 });
  // Keeps the text, because it stays visible while the message slides out.
  const close = useCallback(() => setBanner((before) => ({ ...before, isVisible: false })), []);
  const show = (status: Banner['status'], text: string) =>
    setBanner(({ count }) => ({ status, text, isVisible: true, count: count + 1 }));

  useEffect(() => {
    if (!banner.isVisible) return;
    const end = setTimeout(close, lifetimes[banner.status]);
    return () => clearTimeout(end);
  }, [banner, close]);

  return {
    banner,
    close,
    showFailure: (text: string) => show('danger', text),
    showSuccess: (text: string) => show('success', text),
  };
}
