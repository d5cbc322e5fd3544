import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { BusySign } from '@/components/loader/BusySign';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/text/Text';
import { OpenedPage } from '@/components/web-page/OpenedPage';
import { makeStyles, ThemedSvgImage } from '@/core/theme';
import { artOf } from '../parts/offers';
import { useRedirect } from './useRedirect';

/** Takes the patient from the well-being programme to a partner. Android shows the partner's page in this screen. */
export default function RedirectScreenORQUILO() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { id, step, cancel, goBack, openReady } = useRedirect();
  const Art = artOf(id);

  if (step.kind === 'page') {
    return (
      <Page
        scrolls={false}
        hasVersion={false}
        footer={<Button fullWidth outline title={t('home:redirectScreenOrquilo.goBack')} onPress={goBack} />}
      >
        <View style={styles.page}>
          <OpenedPage address={step.address} isPrivate />
        </View>
      </Page>
    );
  }

  return (
    <Page
      background="light"
      footer={<Button fullWidth outline title={t('home:redirectScreenOrquilo.cancel')} onPress={cancel} />}
    >
      <View style={styles.centre}>
        {Art && <ThemedSvgImage svg={<Art height={160} />} />}
        <Text role="heading" aria-level={1} face="bold" size="title" style={styles.text}>
          {t('home:redirectScreenOrquilo.redirecting')}
        </Text>
        {step.kind === 'ready' ? (
          <Button
            width={240}
            title={t('components:healthHomeOQ.redirectModal.continue')}
            onPress={() => openReady(step.destination)}
            style={styles.action}
          />
        ) : (
          <BusySign />
        )}
      </View>
    </Page>
  );
}

const useStyles = makeStyles((colors) => ({
  page: {
    flex: 1,
    marginVertical: 16,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: 16,
  },
  centre: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  text: { textAlign: 'center' },
  action: { alignSelf: 'center' },
}));
