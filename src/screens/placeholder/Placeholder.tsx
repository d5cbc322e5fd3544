import { type NavigationProp, useNavigation, useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Button } from '@/components/button/Button';
import { Header } from '@/components/header/Header';
import { Text } from '@/components/text/Text';
import { type RootRoutes, startTab } from '@/core/navigation';
import { makeStyles, useColors } from '@/core/theme';
import { useAppSelector } from '@/store';
import { selectIsSignedIn } from '@/store/slices/auth';
import { selectPatientId } from '@/store/slices/chosenClinic';

const isSecret = (name: string) => /token|senha|password|cpf|code|card/i.test(name);

const shown = (params: object | undefined) =>
  Object.entries(params ?? {}).map(([name, value]) => [
    name,
    isSecret(name) ? '…' : typeof value === 'object' ? '{…}' : String(value),
  ]);

/** Stands where a screen is still to come: its name, what it was opened with, and the ways out. */
export default function Placeholder() {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  const route = useRoute();
  const isSignedIn = useAppSelector(selectIsSignedIn);
  const hasPatient = useAppSelector((state) => selectPatientId(state) !== undefined);

  const goHome = () =>
    isSignedIn && hasPatient
      ? navigation.navigate('Home', startTab())
      : navigation.navigate('Auth', { screen: isSignedIn ? 'Multiprofile' : 'Login' });

  return (
    <View style={styles.screen}>
      <Header
        label={route.name}
        icon="back"
        handlePress={() => (navigation.canGoBack() ? navigation.goBack() : goHome())}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.message}>
          <View style={styles.sign}>
            <Icon name="info" color={colors.primary[300]} />
          </View>
          <Text style={styles.centred}>{t('controls:underConstruction')}</Text>
          <Button title={t('controls:home')} onPress={goHome} outline width={200} style={styles.button} />
        </View>
        {shown(route.params).map(([name, value]) => (
          <Text key={name} size="caption" style={[styles.centred, styles.param]}>
            {name}: {value}
          </Text>
        ))}
      </ScrollView>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  screen: { flex: 1, backgroundColor: colors.common.white },
  page: { flexGrow: 1, padding: 16 },
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, paddingVertical: 24 },
  sign: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    borderRadius: 32,
    backgroundColor: colors.primary[100],
  },
  centred: { textAlign: 'center' },
  button: { alignSelf: 'center' },
  param: { color: colors.neutral[300] },
}));
