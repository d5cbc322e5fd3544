import { useEffect, useState } from 'react';
import { Modal, type ModalProps, Platform } from 'react-native';

const betweenTriesMs = 1000;

/**
 * A modal for what the patient did not ask for herself. An iPhone drops one that comes while another modal, a
 * web page or a picker is open, without a word: there it is tried anew until it shows.
 */
export function InsistentModal(props: ModalProps) {
  const [tries, setTries] = useState(1);
  const [isShown, setIsShown] = useState(Platform.OS !== 'ios');
  useEffect(() => {
    if (isShown) return;
    const nextTry = setTimeout(() => setTries(tries + 1), betweenTriesMs);
    return () => clearTimeout(nextTry);
  }, [isShown, tries]);
  return <Modal key={tries} {...props} onShow={() => setIsShown(true)} />;
}
