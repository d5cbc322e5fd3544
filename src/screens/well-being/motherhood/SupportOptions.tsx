import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { MotherhoodTalk } from '@/assets/drawings/motherhood';
import { Icon } from '@/assets/kit/Icon';
import { Page } from '@/components/page/Page';
import { Row } from '@/components/page/Row';
import { Text } from '@/components/text/Text';
import type { TextKey } from '@/core/i18n';
import { useScreen } from '@/core/navigation';
import { makeStyles, ThemedSvgImage, useColors } from '@/core/theme';
import { openInBrowser } from '@/flows/web-office/openAddress';
import { logCustomBrazeEvent } from '@/store/analytics';
import { topics } from './topics';

const texts = 'screens:oqPartnersContent.maternalOptionsContainer.supportOptions';

/** One topic about motherhood: a video, and an article, a podcast, a quiz or a template. */
export default function SupportOptions() {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  const { navigation, params } = useScreen<'SupportOptions'>();
  const topic = topics.find(({ index }) => index === params.paramKey);

  function openVideoOne({ video }: NonNullable<typeof topic>) {
    logCustomBrazeEvent(t(video.event));
    openInBrowser(video.address);
  }

  function handleSelect({ content: { event, opens } }: NonNullable<typeof topic>) {
    logCustomBrazeEvent(t(event));
    if ('address' in opens) openInBrowser(opens.address);
    else navigation.navigate(opens.screen);
  }

  const section = (title: TextKey, row: React.ReactNode) => (
    <View style={styles.section}>
      <Text role="heading" aria-level={2} face="bold" size="subtitle">
        {t(title)}
      </Text>
      {row}
    </View>
  );

  return (
    <Page
      background="light"
      title={t(`${texts}.maternalNetwork`)}
      onBack={navigation.goBack}
      heading={topic && t(topic.title)}
    >
      {topic && (
        <>
          <View style={styles.drawing}>
            <ThemedSvgImage svg={<MotherhoodTalk height={160} />} />
          </View>
          {section(
            `${texts}.video`,
            <Row
              picture={<Icon name="play" size={30} color={colors.primary[300]} />}
              title={t(topic.title)}
              text={t(topic.video.duration)}
              onPress={() => openVideoOne(topic)}
            />,
          )}
          {section(
            topic.content.kind,
            <Row
              picture={<Icon name={topic.content.icon} size={30} color={colors.primary[300]} />}
              title={t(topic.content.title)}
              onPress={() => handleSelect(topic)}
            />,
          )}
        </>
      )}
    </Page>
  );
}

const useStyles = makeStyles(() => ({
  drawing: { alignItems: 'center' },
  section: { gap: 8 },
}));
