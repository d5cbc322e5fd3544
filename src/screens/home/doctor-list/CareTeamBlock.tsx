import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { CareTeam } from '@/assets/drawings/home';
import { Button } from '@/components/button/Button';
import { BusySign } from '@/components/loader/BusySign';
import { Text } from '@/components/text/Text';
import type { RootRoutes } from '@/core/navigation';
import { makeStyles, ThemedSvgImage } from '@/core/theme';
import { HomeBlock } from './HomeBlock';
import { type CareTeamState, useCareTeam } from './usePatientFacts';

/** Opens the care team or its survey. Only shown to patients who have primary care. */
export function CareTeamBlock() {
  const { t } = useTranslation();
  const styles = useStyles();
  const team = useCareTeam();
  return (
    <HomeBlock isShown={team !== 'none'}>
      <View style={styles.block}>
        <Text role="heading" aria-level={2} face="bold" style={styles.title}>
          {t('home:doctorList.primaryTeam')}
        </Text>
        <View style={styles.box}>
          {typeof team === 'string' ? <BusySign style={styles.loader} /> : <ApsTextContainer {...team} />}
          {/* Below the buttons, because the floating support button would cover them here. */}
          <ThemedSvgImage svg={<CareTeam width="100%" height={140} />} />
        </View>
      </View>
    </HomeBlock>
  );
}

function ApsTextContainer({ answeredSurvey, hasApsTeam }: CareTeamState) {
  const { t } = useTranslation();
  const styles = useStyles();
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  const isTeamToBeAssembled = !answeredSurvey && hasApsTeam;
  const text = answeredSurvey ? (hasApsTeam ? 'speakOrSchedule' : 'toStart') : 'toAccess';
  const open = (screen: 'ApsTeam' | 'ApsSurveyStart') => () => navigation.navigate('Home', { screen });

  return (
    <View style={styles.texts}>
      <Text face="bold">
        {t(`home:doctorList.apsTextContainer.${isTeamToBeAssembled ? 'assembleTeam' : 'yourTeamIsHere'}`)}
      </Text>
      <Text size="small" style={styles.text}>
        {t(`home:doctorList.apsTextContainer.${text}`)}
      </Text>
      <Button
        title={t('home:doctorList.apsTextContainer.accessMyTeam')}
        size="sm"
        fullWidth
        textStyle={styles.buttonTitle}
        onPress={open('ApsTeam')}
      />
      {!answeredSurvey && (
        <Button
          title={t('home:doctorList.apsTextContainer.response')}
          size="sm"
          fullWidth
          outline
          textStyle={styles.buttonTitle}
          onPress={open('ApsSurveyStart')}
        />
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  block: { gap: 12 },
  title: { fontSize: 19, lineHeight: 24 },
  box: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.neutral[100],
    borderRadius: 8,
    backgroundColor: colors.common.white,
  },
  // About as high as the texts that replace the loader, so that the content below does not move under a finger.
  loader: { justifyContent: 'center', minHeight: 240 },
  texts: { gap: 16, padding: 16 },
  text: { marginTop: -12, color: colors.neutral[300] },
  buttonTitle: { letterSpacing: 1.4 },
}));
