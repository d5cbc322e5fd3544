import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { GoodNight } from '@/assets/drawings/wellBeing';
import { Icon } from '@/assets/kit/Icon';
import { Button } from '@/components/button/Button';
import { Link } from '@/components/link/Link';
import { BusySign } from '@/components/loader/BusySign';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/text/Text';
import { useScreen } from '@/core/navigation';
import { makeStyles, ThemedSvgImage } from '@/core/theme';
import { copyText } from '@/platform/clipboard';
import { logCustomEvent } from '@/store/analytics';
import { NoticeBand } from '../parts/NoticeBand';
import { PartnerError } from '../parts/PartnerError';
import { PlusBar } from '../parts/PlusBar';
import { useSleepCode } from './useSleepCode';

/** Shows the code that the patient needs in the app of the sleep partner, and leads to that app. */
export default function Noctali() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { navigation, params } = useScreen<'Noctali'>();
  const sleepCode = useSleepCode();
  const [isCopied, setIsCopied] = useState(false);

  async function copy(code: string) {
    logCustomEvent(t('tags:noctali.copyCode'));
    if (await copyText(code)) setIsCopied(true);
  }

  function goToPartner(linkPartner: string) {
    logCustomEvent(t('tags:noctali.goToNoctali'));
    navigation.navigate('RedirectScreen', { id: params.id, linkPartner });
  }

  function leave() {
    logCustomEvent(t('tags:noctali.notNow'));
    navigation.goBack();
  }

  return (
    <View style={styles.screen}>
      <Page
        bar={<PlusBar onBack={navigation.goBack} />}
        footer={
          <>
            {sleepCode?.link !== '' && (
              <Button
                fullWidth
                title={t('home:redirectScreenOrquilo.noctali.goTo')}
                disabled={!sleepCode}
                onPress={() => sleepCode && goToPartner(sleepCode.link)}
              />
            )}
            <Link label={t('home:redirectScreenOrquilo.noctali.notNow')} onPress={leave} />
          </>
        }
      >
        <View style={styles.centre}>
          <ThemedSvgImage svg={<GoodNight height={140} />} />
          {!sleepCode && <BusySign />}
          {sleepCode?.code && (
            <>
              <Text>{t('home:redirectScreenOrquilo.noctali.yourCodeIs')}</Text>
              <Text selectable face="bold" size="heading" style={styles.code}>
                {sleepCode.code}
              </Text>
              <Button
                width={130}
                title={t('home:redirectScreenOrquilo.noctali.copy')}
                Svg={<Icon name="copy" color="#fff" size={20} />}
                onPress={() => copy(sleepCode.code)}
                style={styles.copy}
              />
            </>
          )}
          {sleepCode && !(sleepCode.code && sleepCode.link) && (
            <Text role="alert" face="bold" style={styles.text}>
              {t('components:healthHomeOQ.error')}
            </Text>
          )}
        </View>
        {sleepCode?.code && <Text quiet>{t('home:redirectScreenOrquilo.noctali.toActivate')}</Text>}
      </Page>
      <NoticeBand
        isShown={isCopied}
        role="status"
        icon="checkCircle"
        text={t('home:redirectScreenOrquilo.noctali.coped')}
        shade={400}
        onClose={() => setIsCopied(false)}
      />
      <PartnerError />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  screen: { flex: 1 },
  centre: { alignItems: 'center', gap: 16 },
  code: { textTransform: 'uppercase', textAlign: 'center', color: colors.primary[300] },
  copy: { alignSelf: 'center' },
  text: { textAlign: 'center' },
}));
