import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Header } from '@/components/header/Header';
import { Text } from '@/components/text/Text';
import { waysEnum } from '@/core/codes/attendance';
import { preventGoBack, type RootRoutes } from '@/core/navigation';
import { makeStyles } from '@/core/theme';

/** Stands where the tips for the consultation are still to come. Leads on to the waiting room. */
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
      <View style={styles.content}>
        <Text face="bold" size="subtitle">
          {t('components:appointmentGuideCarousel.slide.data.optimizeConnection')}
        </Text>
        <Text style={styles.text}>
          {t('components:appointmentGuideCarousel.slide.data.optimizeConnectionTip')}
        </Text>
      </View>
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
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  text: { textAlign: 'center' },
  footer: { padding: 24 },
}));
