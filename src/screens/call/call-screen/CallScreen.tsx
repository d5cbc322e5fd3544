import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Link } from '@/components/link/Link';
import { Text } from '@/components/text/Text';
import { capitalizeWords } from '@/core/format/capitalizeWords';
import { preventGoBack, type RootRoutes, resetToHome } from '@/core/navigation';
import { makeStyles, useColors } from '@/core/theme';

/** Stands where the video screens are still to come: who is talking to the patient, and the way out. */
export default function CallScreen() {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  const navigation = useNavigation();
  const { name, params } = useRoute<RouteProp<RootRoutes, 'Vonage' | 'Torvix'>>();
  useEffect(() => preventGoBack(navigation), [navigation]);

  return (
    <View style={styles.page}>
      <Text size="small">{name}</Text>
      <Text role="heading" face="bold" size="title" style={styles.name}>
        {capitalizeWords(params.nomeProfissional ?? '')}
      </Text>
      <Text>{params.professionalTypeLabel}</Text>
      <Link
        label={t('screens:callManager.deniedQuery')}
        color={colors.danger[300]}
        onPress={() => resetToHome()}
      />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    backgroundColor: colors.common.white,
  },
  name: { textAlign: 'center' },
}));
