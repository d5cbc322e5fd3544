import { useEffect, useState } from 'react';
import { Modal, type ModalProps, Platform } from 'react-native';

/** Delay before the modal opens again. */
const retryDelayMs = 1000;

/**
 * iOS silently drops a modal that opens while another modal, a web page or a picker is open. This component opens the
 * modal again every second until it shows.
 */
export function RetryingModal(props: ModalProps) {
  const [tries, setTries] = useState(1);
  const [isShown, setIsShown] = useState(Platform.OS !== 'ios');
  useEffect(() => {
    if (isShown) return;
    const timer = setTimeout(() => setTries(tries + 1), retryDelayMs);
    return () => clearTimeout(timer);
  }, [isShown, tries]);
  return <Modal key={tries} {...props} onShow={() => setIsShown(true)} />;
}
