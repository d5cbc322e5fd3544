import { Touchable } from 'kairu-app-components/shared';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type ColorValue, Platform, StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import type { Id } from '@/core/api/types';
import { useColors } from '@/core/theme';
import { isConnected } from '@/platform/connectivity';
import { pickers } from '@/platform/pickers';
import { Button } from '../button/Button';
import { SimpleModal } from '../modal/SimpleModal';
import { Sheet } from '../page/Sheet';
import { AttachedItemModal } from './AttachedItemModal';
import { afterDialog, useFileChoice } from './useFileChoice';

type Props = {
  idAtendimento?: Id;
  iconColor?: ColorValue;
  /** Told after each upload that the platform has answered. */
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
  const { choose, item, isOpen, close, isTooLarge, acceptLimit } = useFileChoice();
  const [question, setQuestion] = useState<'source' | 'offline'>();

  async function handleClick() {
    if (isCamera) return choose(pickers.takePhoto);
    if (!(await isConnected())) return setQuestion('offline');
    // On iOS photos and files are picked in two places.
    if (Platform.OS === 'ios') setQuestion('source');
    else choose(pickers.pickDocument);
  }

  async function importFrom(pick: typeof pickers.pickPhoto) {
    setQuestion(undefined);
    await afterDialog();
    choose(pick);
  }

  return (
    <>
      {item && (
        <AttachedItemModal
          item={item}
          idAtendimento={idAtendimento}
          isVisible={isOpen}
          onClose={close}
          successOnUpload={setSuccess}
        />
      )}
      <Touchable
        aria-label={t(isCamera ? 'controls:takePhoto' : 'controls:attachFile')}
        onPress={handleClick}
        reach={2}
        style={styles.button}
      >
        <Icon name={isCamera ? 'photo' : 'paperclip'} color={iconColor ?? colors.primary[300]} size={22} />
      </Touchable>
      <Sheet
        isVisible={question === 'source'}
        title={t('components:buttonAttachmentAttendance.whatImport')}
        onClose={() => setQuestion(undefined)}
      >
        <View style={styles.sources}>
          <Button
            title={t('components:buttonAttachmentAttendance.files')}
            onPress={() => importFrom(pickers.pickDocument)}
            width={120}
          />
          <Button
            title={t('components:buttonAttachmentAttendance.images')}
            onPress={() => importFrom(pickers.pickPhoto)}
            width={120}
          />
        </View>
      </Sheet>
      <SimpleModal
        modalVisible={isTooLarge}
        modalMessage={t('components:buttonAttachmentAttendance.bigFile')}
        subtitle={t('components:buttonAttachmentAttendance.maxSize')}
        onPress={acceptLimit}
      />
      <SimpleModal
        modalVisible={question === 'offline'}
        modalMessage={t('components:buttonAttachmentAttendance.noConnectionTitle')}
        subtitle={t('components:buttonAttachmentAttendance.noConnectionDescription')}
        onPress={() => setQuestion(undefined)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', width: 40, height: 40, borderRadius: 20 },
  sources: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 16 },
});
