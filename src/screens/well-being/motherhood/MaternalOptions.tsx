import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Page } from '@/components/page/Page';
import { Row } from '@/components/page/Row';
import { Text } from '@/components/text/Text';
import { ThemePalette } from '@/core/brand';
import { useScreen } from '@/core/navigation';
import { makeStyles } from '@/core/theme';
import { logCustomBrazeEvent } from '@/store/analytics';
import { topics } from './topics';

const texts = 'screens:oqPartnersContent.maternalOptionsContainer';

/** The topics about motherhood. */
export default function MaternalOptions() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { navigation } = useScreen<'MaternalSupportOptions'>();
  return (
    <Page
      background="light"
      title={t(`${texts}.maternalNetwork`)}
      onBack={navigation.goBack}
      heading={t(`${texts}.straightTalk`)}
    >
      <View style={styles.list}>
        {topics.map(({ index, label, event }) => (
          <Row
            key={index}
            picture={
              <View style={styles.badge}>
                <Text face="bold" style={styles.number}>
                  {index}
                </Text>
              </View>
            }
            title={t(label)}
            onPress={() => {
              logCustomBrazeEvent(t(event));
              navigation.navigate('SupportOptions', { paramKey: index });
            }}
          />
        ))}
      </View>
    </Page>
  );
}

const useStyles = makeStyles((colors) => ({
  list: { gap: 12 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: ThemePalette.orquiloSecundaryBase,
  },
  number: { color: colors.primary[300] },
}));
