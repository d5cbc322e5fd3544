import { useEffect } from 'react';
import { View } from 'react-native';
import { BusySign } from '@/components/loader/BusySign';
import { SimpleModal } from '@/components/modal/SimpleModal';
import { LogoImg } from '@/core/brand';
import { useIsCalled } from '@/core/navigation';
import { makeStyles, ThemedSvgImage } from '@/core/theme';
import { readLaunchLink, watchLinks } from '@/platform/launchLink';
import { showOpening, useOpening } from './opening';
import { openLink } from './openLink';

/** Opens links on any screen. Meanwhile, the patient sees the same logo as when the app starts. */
export function MagicLinks() {
  const styles = useStyles();
  const { isBusy, message } = useOpening();
  // Nothing may cover a call, not even while it rings.
  const isCalled = useIsCalled();

  useEffect(() => {
    // Only reads the link, which removes its token from the browser's address. The splash screen opens it.
    readLaunchLink();
    return watchLinks(openLink);
  }, []);

  return (
    <>
      {isBusy && !isCalled && (
        <View style={styles.cover}>
          <ThemedSvgImage avoidWhitelabel svg={<LogoImg width={220} />} />
          <BusySign style={styles.sign} />
        </View>
      )}
      <SimpleModal
        modalVisible={message !== '' && !isCalled}
        modalMessage={message}
        onPress={() => showOpening({ isBusy: false, message: '' })}
      />
    </>
  );
}

const useStyles = makeStyles((colors) => ({
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.common.white,
  },
  // Below the logo, which is in the same place as on the splash screen.
  sign: { position: 'absolute', top: '50%', marginTop: 56 },
}));
