import { useHasBeenTrue } from 'kairu-app-components/shared';
import { type Ref, useImperativeHandle } from 'react';
import { useTranslation } from 'react-i18next';
import { useColors } from '@/core/theme';
import type { Cancellation } from '@/flows/cancellation/cancelAppointment';
import type { Reason } from '@/flows/cancellation/reasons';
import { Button } from '../button/Button';
import { Link } from '../link/Link';
import { SimpleModal } from '../modal/SimpleModal';
import { sheetClosingMs } from '../page/Sheet';
import { useInTurn } from '../page/useInTurn';
import { ReasonSheet } from './ReasonSheet';
import { useCancellation } from './useCancellation';

export type CancelHandle = {
  /** Opens the sheet of reasons after `screenLoadMs`, for links that open this screen in order to cancel. */
  press: () => void;
};

type Look = 'link' | 'outlined' | 'filled';

type Props = Cancellation & {
  ref?: Ref<CancelHandle>;
  /** Opens the sheet of reasons on the first render. */
  visible?: boolean;
  /** Set to false to hide the button. A cancellation that is running continues. */
  btnVisible?: boolean;
  look?: Look;
  /** Called when the appointment is cancelled. The parent then closes the screen or sheet around the button. */
  cancelRedirect?: () => void;
};

/** How long (ms) a screen that a link has opened may take to load. */
const screenLoadMs = 2000;
/**
 * How long (ms) the sheet of reasons takes to close, and after it the sheet around the button. The next sheet must
 * not open before.
 */
const bothClosingMs = 1000;

/**
 * Cancels a booked appointment, a place in the queue or a booking without a professional. The sheet that confirms the
 * cancellation is mounted above all screens (`ModalReschedule`). Until the patient has answered it,
 * `selectIsCancelling` keeps the waiting room open.
 */
export function ButtonCancelAppointment({
  ref,
  visible = false,
  btnVisible = true,
  look = 'link',
  cancelRedirect,
  ...cancellation
}: Props) {
  const { step, reasons, failure, notice, ...actions } = useCancellation(visible);
  useImperativeHandle(ref, () => ({ press: () => void setTimeout(actions.open, screenLoadMs) }));

  const isOpen = step === 'choosing' || step === 'sending';
  const hasBeenOpen = useHasBeenTrue(isOpen);
  const shown = useInTurn(notice ? 'notice' : isOpen ? 'reasons' : undefined);

  const confirm = async (reason?: Reason) => {
    const isCancelled = await actions.confirm(
      cancellation,
      reason,
      cancelRedirect ? bothClosingMs : sheetClosingMs,
    );
    if (isCancelled) cancelRedirect?.();
  };

  return (
    <>
      {btnVisible && <Trigger look={look} onPress={actions.openIfConnected} />}
      {hasBeenOpen && (
        <ReasonSheet
          isVisible={shown === 'reasons'}
          reasons={reasons}
          isSending={step === 'sending'}
          failure={failure}
          onConfirm={confirm}
          onClose={actions.close}
        />
      )}
      <SimpleModal
        modalVisible={shown === 'notice'}
        modalMessage={notice?.title}
        subtitle={notice?.text}
        onPress={actions.hideNotice}
      />
    </>
  );
}

function Trigger({ look, onPress }: { look: Look; onPress: () => void }) {
  const { t } = useTranslation();
  const colors = useColors();
  const name = t('components:buttonCancelAppointment.cancelAppointment');
  if (look === 'link') {
    return (
      <Link
        label={name}
        color={colors.danger[300]}
        onPress={onPress}
        style={{ alignSelf: 'flex-end', paddingHorizontal: 0 }}
      />
    );
  }
  return (
    <Button title={name} onPress={onPress} outline={look === 'outlined'} fullWidth={look === 'filled'} />
  );
}
