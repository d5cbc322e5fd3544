import { useNavigation, useRoute } from '@react-navigation/native';
import { Pressable, ScrollView, Text, View } from 'react-native';
import { makeStyles } from '@/core/theme';

const isSecret = (name: string) => /token|senha|password|cpf|code|card/i.test(name);

const shown = (params: object | undefined) =>
  Object.entries(params ?? {}).map(([name, value]) => [
    name,
    isSecret(name) ? '…' : typeof value === 'object' ? '{…}' : String(value),
  ]);

/** Stands where a screen is still to come: its name, what it was opened with, and the way back. */
export default function Placeholder() {
  const styles = useStyles();
  const navigation = useNavigation();
  const route = useRoute();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {navigation.canGoBack() && (
        <Pressable role="button" aria-label="Voltar" onPress={navigation.goBack} style={styles.back}>
          <Text style={styles.arrow}>‹</Text>
        </Pressable>
      )}
      <Text role="heading" style={styles.name}>
        {route.name}
      </Text>
      <View style={styles.params}>
        {shown(route.params).map(([name, value]) => (
          <Text key={name} style={styles.param}>
            {name}: {value}
          </Text>
        ))}
      </View>
    </ScrollView>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flexGrow: 1, padding: 24, backgroundColor: colors.common.white },
  back: { width: 44, height: 44, justifyContent: 'center' },
  arrow: { fontSize: 36, lineHeight: 40, color: colors.primary[300] },
  name: { marginTop: 16, fontSize: 24, lineHeight: 32, color: colors.primary[500] },
  params: { marginTop: 16, gap: 8 },
  param: { fontSize: 16, lineHeight: 24, color: colors.neutral[300] },
}));
