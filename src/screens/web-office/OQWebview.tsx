import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { Touchable } from 'kairu-app-components/shared';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Loader } from '@/components/loader/Loader';
import { Text } from '@/components/text/Text';
import { ThemeAssets } from '@/core/brand';
import { makeStyles, useColors } from '@/core/theme';
import { WebPage } from '@/platform/webPage';

type OQWebviewParams = { url: string; isVelmora?: boolean };

/** A partner's page, under a bar that leads back into the app. */
export default function OQWebview() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { primary, secondary } = useColors();
  const navigation = useNavigation();
  const { url, isVelmora } = useRoute<RouteProp<{ OQWebview: OQWebviewParams }>>().params;
  const [isLoading, setIsLoading] = useState(true);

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
      <View style={styles.page}>
        <WebPage source={{ uri: url }} title={ThemeAssets.appName} onLoadEnd={() => setIsLoading(false)} />
        <View style={[StyleSheet.absoluteFill, styles.loader]} pointerEvents="none">
          <Loader loading={isLoading} size="lg" outline />
        </View>
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  screen: { flex: 1, backgroundColor: colors.common.white },
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingLeft: 4, paddingRight: 16 },
  label: { flexShrink: 1, color: colors.common.white },
  page: { flex: 1 },
  loader: { justifyContent: 'center' },
}));
