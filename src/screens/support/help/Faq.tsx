import { useIsFocused } from '@react-navigation/native';
import { useIsLate } from 'kairu-app-components/shared';
import { type ComponentProps, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { LookForUpdate } from '@/assets/drawings/app';
import { Icon, type IconName } from '@/assets/kit/Icon';
import { Link } from '@/components/link/Link';
import { BusySign } from '@/components/loader/BusySign';
import { Card } from '@/components/page/Card';
import { Page } from '@/components/page/Page';
import { Row } from '@/components/page/Row';
import { Text } from '@/components/text/Text';
import { useIsVersionInBody } from '@/components/version-footer/VersionFooter';
import { ThemeAssets } from '@/core/brand';
import { environment } from '@/core/environment';
import { useScreen } from '@/core/navigation';
import { makeStyles, ThemedSvgImage, useColors } from '@/core/theme';
import { hasNewVersion } from '@/flows/app-store/hasNewVersion';
import { openStore } from '@/flows/app-store/storePage';
import { initZendesk } from '@/flows/support/initZendesk';
import { openMessenger } from '@/flows/support/openMessenger';
import { openInBrowser } from '@/flows/web-office/openAddress';

/** The help page for signed-in patients: a tab of the home screen, and a page of the profile menu. */
export default function Faq() {
  const { t } = useTranslation();
  const { navigation, params } = useScreen<'FAQ'>();
  // On a tall phone, the tab bar shows the version instead of this tab.
  const hasVersion = useIsVersionInBody() || Boolean(params.profileScreen);
  // The brand "orquilo" offers support only by messenger.
  const hasChat = ThemeAssets.appType !== 'orquilo';

  return (
    <Page
      background="light"
      title={t('screens:faq.help')}
      onBack={params.profileScreen ? navigation.goBack : undefined}
      hasVersion={hasVersion}
    >
      <View style={{ gap: 12 }}>
        {hasChat && <ChatEntry />}
        <UpdateCard />
        <Entry icon="messenger" title={t('screens:faq.supportByWhats')} onPress={openMessenger} />
        {hasChat && (
          <Entry
            icon="help"
            title={t('screens:faq.commonQuestions')}
            onPress={() => openInBrowser(environment.helpCentreUrl)}
          />
        )}
      </View>
    </Page>
  );
}

type EntryProps = Omit<ComponentProps<typeof Row>, 'picture'> & { icon: IconName };

function Entry({ icon, ...row }: EntryProps) {
  const colors = useColors();
  return <Row picture={<Icon name={icon} color={colors.primary[300]} />} {...row} />;
}

function ChatEntry() {
  const { t } = useTranslation();
  const [isOpening, setIsOpening] = useState(false);
  // With a fast connection, a loader would only flicker.
  const isLate = useIsLate(isOpening, 300);

  async function open() {
    setIsOpening(true);
    await initZendesk();
    setIsOpening(false);
  }

  return (
    <Entry
      icon="chat"
      title={t('screens:faq.supportByChat')}
      onPress={open}
      end={isLate ? <BusySign size="sm" /> : undefined}
    />
  );
}

/** Offers the newest version of the app, which may solve the patient's problem. */
function UpdateCard() {
  const { t } = useTranslation();
  const styles = useStyles();
  const isInFront = useIsFocused();
  const [isOffered, setIsOffered] = useState(false);
  useEffect(() => {
    if (isInFront) hasNewVersion().then((isNew) => isNew && setIsOffered(true));
  }, [isInFront]);

  if (!isOffered) return null;
  return (
    <Card>
      <View style={styles.news}>
        <ThemedSvgImage svg={<LookForUpdate width={63} height={40} />} />
        <Text style={styles.text}>{t('screens:faq.newUpdate')}</Text>
      </View>
      <Link label={t('screens:faq.update')} onPress={openStore} customStyle style={styles.link} />
    </Card>
  );
}

const useStyles = makeStyles(() => ({
  news: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
  link: { alignSelf: 'flex-end' },
}));
