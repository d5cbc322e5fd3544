import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Header } from '@/components/header/Header';
import { Text } from '@/components/text/Text';
import { waysEnum } from '@/core/codes/attendance';
import { preventGoBack, type RootRoutes } from '@/core/navigation';
import { makeStyles } from '@/core/theme';
import type { TextKey } from '@/locales/types';

const texts = 'components:appointmentGuideCarousel.slide.data';
const tips: [title: TextKey, text: TextKey][] = [
  [`${texts}.optimizeConnection`, `${texts}.optimizeConnectionTip`],
  [`${texts}.beKind`, `${texts}.beKindTip`],
  [`${texts}.useCameraAndMicrophone`, `${texts}.useCameraAndMicrophoneTip`],
  [`${texts}.attestationRequests`, `${texts}.attestationRequestsDescription`],
];

/** Stands where the guide with its drawings is still to come: its tips, and the way into the waiting room. */
export default function AppointmentGuide() {
  const { t } = useTranslation();
  const styles = useStyles();
  const navigation = useNavigation<NativeStackNavigationProp<RootRoutes, 'AppointmentGuide'>>();
  const { params } = useRoute<RouteProp<RootRoutes, 'AppointmentGuide'>>();
  useEffect(() => preventGoBack(navigation), [navigation]);

  const isScheduled = params?.way === waysEnum.WAITING_ROOM_SCHEDULED;
  // Takes this screen's place, in the home that lies below it where there is one.
  const enterWaitingRoom = () =>
    navigation.popTo('Home', { screen: isScheduled ? 'WaitingRoomScheduled' : 'WaitingRoom', params });

  return (
    <View style={styles.page}>
      <Header label={t('screens:appointmentGuide.header')} />
      <ScrollView contentContainerStyle={styles.content}>
        {tips.map(([title, text]) => (
          <View key={title} style={styles.tip}>
            <Text face="bold" size="subtitle">
              {t(title)}
            </Text>
            <Text>{t(text)}</Text>
          </View>
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <Button
          title={t('components:appointmentGuideCarousel.continue')}
          onPress={enterWaitingRoom}
          fullWidth
        />
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.common.white },
  content: { gap: 24, padding: 24 },
  tip: { gap: 8 },
  footer: { padding: 24 },
}));
