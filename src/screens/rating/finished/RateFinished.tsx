import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { RatingThanks } from '@/assets/drawings/rating';
import { Button } from '@/components/button/Button';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/text/Text';
import { useScreen } from '@/core/navigation';
import { makeStyles, ThemedSvgImage } from '@/core/theme';
import { openStore } from '@/flows/app-store/storePage';
import { isAllPraise } from './isAllPraise';

/** Thanks the patient. Those who liked everything are asked for a rating in the app store. */
export default function RateFinished() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { navigation, params } = useScreen<'RateFinished'>();
  const { avaliaProfissional: tookPlace } = params;
  const isPleased = isAllPraise(params);
  const text = !tookPlace ? 'satisfaction' : isPleased ? 'rateUsAtStore' : 'yourRateWillHelp';

  return (
    <Page
      title={t('screens:rateUs.rateFinished.velmora')}
      footer={
        <>
          {isPleased && (
            <Button title={t('screens:rateUs.rateFinished.hateAtStore')} onPress={openStore} fullWidth />
          )}
          <Button
            title={t('screens:rateUs.rateFinished.goBack')}
            outline={isPleased}
            onPress={() => navigation.navigate('Home', { screen: 'BottomTabs' })}
            fullWidth
          />
        </>
      }
    >
      <View style={styles.thanks}>
        <View style={styles.texts}>
          <Text role="heading" aria-level={1} face="bold" size="heading" style={styles.text}>
            {t('screens:rateUs.rateFinished.weAppreciate')}
          </Text>
          <Text quiet style={styles.text}>
            {t(`screens:rateUs.rateFinished.${text}`)}
          </Text>
        </View>
        <ThemedSvgImage svg={<RatingThanks height={160} />} />
      </View>
    </Page>
  );
}

const useStyles = makeStyles(() => ({
  thanks: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 32 },
  texts: { gap: 4 },
  text: { textAlign: 'center' },
}));
