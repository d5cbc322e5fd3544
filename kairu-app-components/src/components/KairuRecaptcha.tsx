import { type Ref, useImperativeHandle, useState } from 'react';
import { host } from '../host';
import { RecaptchaLayer } from '../shared';
import { texts } from '../texts';
import { variables as packageVariables, type Variables } from '../tokens';

type Props = {
  ref?: Ref<{ show: () => void; hide: () => void }>;
  siteKey: string;
  /** The address that the site key is registered for. */
  baseUrl: string;
  languageCode?: string;
  /** Receives the token, "expired", "error", or "Timeout" if the page has not answered in time. */
  onMessage: (message: string) => void;
  cancelButtonText?: string;
  onCancel?: () => void;
  variables?: Variables;
};

/**
 * Starts the check when it mounts, hidden. The parent calls `show` after the message "Timeout", because the page then
 * waits for the patient to solve a challenge.
 */
export function KairuRecaptcha({
  ref,
  cancelButtonText,
  onCancel,
  variables = packageVariables,
  ...check
}: Props) {
  const [isVisible, setIsVisible] = useState(false);
  useImperativeHandle(ref, () => ({ show: () => setIsVisible(true), hide: () => setIsVisible(false) }), []);
  return (
    <RecaptchaLayer
      {...check}
      WebPage={host.WebPage}
      service={host.recaptcha}
      isVisible={isVisible}
      closeText={cancelButtonText || texts.close}
      onClose={() => {
        setIsVisible(false);
        onCancel?.();
      }}
      look={{
        background: variables.modalOverlay,
        button: variables.danger300,
        text: variables.defaultWhite,
        fontFamily: variables.nexaRegular,
      }}
    />
  );
}
