import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Link } from '@/components/link/Link';
import { Text } from '@/components/text/Text';
import { ThemeAssets } from '@/core/brand';
import { capitalizeWords } from '@/core/format/capitalizeWords';
import { preventGoBack, type RootRoutes } from '@/core/navigation';
import { useColors } from '@/core/theme';
import type { TorvixParams } from '@/flows/admission/types';
import { openRating } from '@/flows/rating/openRating';
import { CallPage } from '../call-page/CallPage';

/** Stands where the video screens are still to come: who is talking to the patient, and the way out. */
export default function CallScreen() {
  const { t } = useTranslation();
  const colors = useColors();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RootRoutes, 'Vonage' | 'Torvix'>>();
  useEffect(() => preventGoBack(navigation), [navigation]);
  const { fotoProfissional, sexoProfissional }: TorvixParams = params;
  const { idAtendimento, nomeProfissional, professionalTypeLabel } = params;

  return (
    <CallPage
      photo={fotoProfissional}
      drawing={
        sexoProfissional === 'M' ? ThemeAssets.doctorImgCallScreen : ThemeAssets.doctorFemaleCallScreen
      }
      name={capitalizeWords(nomeProfissional ?? '')}
      message={professionalTypeLabel}
    >
      <Text style={styles.text}>{t('controls:underConstruction')}</Text>
      <Link
        label={t('controls:endCall')}
        color={colors.danger[300]}
        onPress={() => openRating({ idAtendimento, nomeProfissional, professionalTypeLabel })}
      />
    </CallPage>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
