import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon, type IconName } from '@/assets/kit/Icon';
import { Button } from '@/components/button/Button';
import { Loader } from '@/components/loader/Loader';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';
import { ThemePalette } from '@/core/brand';
import { makeStyles, useColors } from '@/core/theme';
import { report } from '../parts/report';
import { Ebook } from './Ebook';
import { useCommunicationSheet } from './useCommunicationSheet';

export type CommunicationSheetProps = {
  isVisible?: boolean;
  makeInvisible: () => void;
  makeVisible: () => void;
};

const texts = 'components:modalNonViolentCommunicationPartner';
const tags = 'tags:modalNonViolentCommunicationPartner';

/** Offers the e-book and the video course on non-violent communication. */
export function ModalNonViolentCommunicationPartner({
  isVisible = true,
  makeInvisible,
  makeVisible,
}: CommunicationSheetProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { isLoading, getData, isBookOpen, openPdfModal, closePdfModal, close } = useCommunicationSheet({
    makeInvisible,
    makeVisible,
  });

  return (
    <>
      <Sheet
        isVisible={isVisible}
        title={t(`${texts}.nonViolentCommunication`)}
        onClose={() => {
          report(`${tags}.closeModal`);
          close();
        }}
        footer={
          <Button
            outline
            fullWidth
            title={t(`${texts}.notNow`)}
            onPress={() => {
              report(`${tags}.notNow`);
              close();
            }}
          />
        }
      >
        <Text>{t(`${texts}.developTechniques`)}</Text>
        <View style={styles.tiles}>
          <Tile label="PDF" icon="file" onPress={openPdfModal} />
          <Tile label={t(`${texts}.video`)} icon="play" isBusy={isLoading} onPress={getData} />
        </View>
      </Sheet>
      <Ebook isVisible={isBookOpen} onClose={closePdfModal} />
    </>
  );
}

type TileProps = { label: string; icon: IconName; isBusy?: boolean; onPress: () => void };

function Tile({ label, icon, isBusy = false, onPress }: TileProps) {
  const styles = useStyles();
  const colors = useColors();
  return (
    <Touchable aria-busy={isBusy} disabled={isBusy} onPress={onPress} style={styles.tile}>
      <View style={styles.iconBox}>
        {isBusy ? <Loader loading outline size="sm" /> : <Icon name={icon} color={colors.primary[300]} />}
      </View>
      <Text face="bold">{label}</Text>
    </Touchable>
  );
}

const useStyles = makeStyles(() => ({
  tiles: { flexDirection: 'row', justifyContent: 'space-around', paddingVertical: 8 },
  tile: { alignItems: 'center', gap: 8, minWidth: 96, padding: 8 },
  iconBox: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: 10,
    backgroundColor: ThemePalette.info100,
  },
}));
