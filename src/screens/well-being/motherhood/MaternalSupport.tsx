import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { MotherhoodTalk } from '@/assets/drawings/motherhood';
import { Page } from '@/components/page/Page';
import { Row } from '@/components/page/Row';
import { useScreen } from '@/core/navigation';
import { ThemedSvgImage, useColors } from '@/core/theme';
import { logCustomBrazeEvent } from '@/store/analytics';

const texts = 'screens:oqPartnersContent.maternalSupport';

/** First screen of the programme for mothers. It leads to talks about having children and a job. */
export default function MaternalSupport() {
  const { t } = useTranslation();
  const colors = useColors();
  const { navigation } = useScreen<'MaternalSupportStart'>();
  return (
    <Page background="light" title={t(`${texts}.maternalNetwork`)} onBack={navigation.goBack}>
      <View style={{ alignItems: 'center' }}>
        <ThemedSvgImage svg={<MotherhoodTalk height={160} />} />
      </View>
      <Row
        title={t(`${texts}.aboutMotherhood`)}
        titleColor={colors.primary[300]}
        text={t(`${texts}.types`)}
        onPress={() => {
          logCustomBrazeEvent(t('tags:maternalSupport.maternalSupportInitialButton'));
          navigation.navigate('MaternalSupportOptions');
        }}
      />
    </Page>
  );
}
