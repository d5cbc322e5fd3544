import { Touchable } from 'kairu-app-components/shared';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type ColorValue, StyleSheet } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import type { AttachmentItem, Id } from '@/core/api/types';
import { useColors } from '@/core/theme';
import { Loader } from '../../loader/Loader';
import { waitForDialogToClose } from '../../page/waitForDialogToClose';
import { FileQuestions } from '../choice/FileQuestions';
import { useFileChoice } from '../choice/useFileChoice';
import { AttachedItemModal } from './AttachedItemModal';

type Props = {
  idAtendimento?: Id;
  iconColor?: ColorValue;
  /** Called after each upload that the platform has answered. */
  setSuccess?: (isSent: boolean) => void;
  /** Takes a photo instead of picking a file. */
  isCamera?: boolean;
};

/** Sends a file to the professional while the consultation runs. */
export function ButtonAttachmentAttendance({
  idAtendimento,
  iconColor,
  setSuccess,
  isCamera = false,
}: Props) {
  const { t } = useTranslation();
  const colors = useColors();
  const [item, setItem] = useState<AttachmentItem>();
  const [step, setStep] = useState<'closed' | 'opening' | 'open'>('closed');
  const choice = useFileChoice(async (chosen) => {
    setStep('opening');
    await waitForDialogToClose();
    setItem(chosen);
    setStep('open');
  });
  const isBusy = choice.isReading || step === 'opening';

  return (
    <>
      {item && (
        <AttachedItemModal
          item={item}
          idAtendimento={idAtendimento}
          isVisible={step === 'open'}
          onClose={() => setStep('closed')}
          successOnUpload={setSuccess}
        />
      )}
      <Touchable
        aria-label={t(isCamera ? 'controls:takePhoto' : 'controls:attachFile')}
        aria-busy={isBusy}
        disabled={isBusy}
        onPress={isCamera ? choice.takePhoto : choice.import}
        reach={2}
        style={styles.button}
      >
        {isBusy ? (
          <Loader loading outline={!iconColor} />
        ) : (
          <Icon name={isCamera ? 'photo' : 'paperclip'} color={iconColor ?? colors.primary[300]} size={22} />
        )}
      </Touchable>
      <FileQuestions {...choice.dialogs} />
    </>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', width: 40, height: 40, borderRadius: 20 },
});
