import { useReducedMotion } from 'kairu-app-components/shared';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type ScrollView, View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Button } from '@/components/button/Button';
import { IconLine } from '@/components/page/IconLine';
import { Page } from '@/components/page/Page';
import { useAfterSheet } from '@/components/page/useAfterSheet';
import { Checkbox } from '@/components/selection/Checkbox';
import { Text } from '@/components/text/Text';
import { useScreen } from '@/core/navigation';
import { makeStyles, useColors } from '@/core/theme';
import { ApsSurveyLeave } from '../parts/ApsSurveyLeave';

const texts = 'home:apsSurvey.apsSurveyStart';

/** How long (ms) the patient can read the top of the page before it scrolls down to the declaration. */
const readingMs = 600;

/** Explains the survey. It can begin once the patient has declared that the answers will be true. */
export default function ApsSurveyStart() {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  const { navigation } = useScreen<'ApsSurveyStart'>();
  const afterSheet = useAfterSheet();
  const isMotionReduced = useReducedMotion();
  const page = useRef<ScrollView>(null);
  const [isDeclared, setIsDeclared] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);

  const showDeclaration = useEffectEvent(() => page.current?.scrollToEnd({ animated: !isMotionReduced }));
  useEffect(() => {
    const timer = setTimeout(() => showDeclaration(), readingMs);
    return () => clearTimeout(timer);
  }, []);

  function interrupt() {
    setIsLeaving(false);
    afterSheet(navigation.goBack);
  }

  return (
    <>
      <Page
        scrollRef={page}
        footer={
          <>
            <Button
              title={t(`${texts}.startNow`)}
              disabled={!isDeclared}
              onPress={() => navigation.replace('ApsSurvey')}
              fullWidth
            />
            <Button title={t(`${texts}.notNow`)} onPress={() => setIsLeaving(true)} outline fullWidth />
          </>
        }
      >
        <View style={styles.tile}>
          <Icon name="heartPlus" color={colors.secondary[300]} />
        </View>
        <View style={{ gap: 8 }}>
          <Text role="heading" aria-level={1} face="bold" size="heading">
            {t(`${texts}.tellUsAbout`)}
          </Text>
          <Text quiet>{`${t(`${texts}.someQuestions`)} \n\n${t(`${texts}.letsStart`)}`}</Text>
        </View>
        <View style={{ gap: 12 }}>
          <Text role="heading" aria-level={2} face="bold" size="subtitle">
            {t(`${texts}.whyWeNeed`)}
          </Text>
          <IconLine icon="check" text={t(`${texts}.toUnderstood`)} size="body" />
          <IconLine icon="check" text={t(`${texts}.toTakeCare`)} size="body" />
        </View>
        <View style={styles.declaration}>
          <Checkbox text={t(`${texts}.wrightForm`)} value={isDeclared} setValue={setIsDeclared} />
        </View>
      </Page>
      <ApsSurveyLeave visible={isLeaving} setInvisible={() => setIsLeaving(false)} interrupt={interrupt} />
    </>
  );
}

const useStyles = makeStyles((colors) => ({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
    width: 48,
    height: 48,
    borderRadius: 8,
    backgroundColor: colors.secondary[100],
  },
  declaration: { paddingTop: 16, borderTopWidth: 1, borderTopColor: colors.neutral[100] },
}));
