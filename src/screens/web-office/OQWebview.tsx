import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Text } from '@/components/text/Text';
import { OpenedPage } from '@/components/web-page/OpenedPage';
import { makeStyles, useColors } from '@/core/theme';

type OQWebviewParams = { url: string; isVelmora?: boolean };

/** A partner's page, under a bar that leads back into the app. */
export default function OQWebview() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { primary, secondary } = useColors();
  const navigation = useNavigation();
  const { url, isVelmora } = useRoute<RouteProp<{ OQWebview: OQWebviewParams }>>().params;

  return (
    <View style={styles.screen}>
      <Touchable
        onPress={navigation.goBack}
        style={[styles.bar, { backgroundColor: isVelmora ? secondary[300] : primary[300] }]}
      >
        <Icon name="chevronLeft" color="#fff" size={32} />
        <Text face="semiBold" style={styles.label}>
          {t('screens:oqWebView.goBack')}
        </Text>
      </Touchable>
      <OpenedPage address={url} />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  screen: { flex: 1, backgroundColor: colors.common.white },
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingLeft: 4, paddingRight: 16 },
  label: { flexShrink: 1, color: colors.common.white },
}));
