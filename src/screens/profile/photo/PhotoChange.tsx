import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Link } from '@/components/link/Link';
import { Sheet } from '@/components/page/Sheet';
import ProfileImage from './ProfileImage';
import { usePhotoChange } from './usePhotoChange';

const texts = 'auth:personalInformation';

/** The patient's photo, with a link to change it. */
export function PhotoChange() {
  const { t } = useTranslation();
  const { photo, step, openSheet, closeSheet, change, endLoading } = usePhotoChange();
  return (
    <View style={{ alignItems: 'center', gap: 16 }}>
      <ProfileImage image={photo} loading={step === 'sending' || step === 'loading'} onLoadEnd={endLoading} />
      <Link label={t(`${texts}.changePhoto`)} onPress={openSheet} disabled={step === 'sending'} customStyle />
      <Sheet
        isVisible={step === 'choosing'}
        title={t(`${texts}.whatToDo`)}
        onClose={closeSheet}
        footer={
          <>
            <Button title={t(`${texts}.takePicture`)} onPress={() => change('takePhoto')} fullWidth outline />
            <Button title={t(`${texts}.import`)} onPress={() => change('pickPhoto')} fullWidth outline />
          </>
        }
      />
    </View>
  );
}
