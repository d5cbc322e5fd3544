import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { TriageClipboard } from '@/assets/drawings/triage';
import { Button } from '@/components/button/Button';
import { LimitExceededModal } from '@/components/limit-exceeded-modal/LimitExceededModal';
import { Link } from '@/components/link/Link';
import { Loader } from '@/components/loader/Loader';
import { Page } from '@/components/page/Page';
import { Question } from '@/components/page/Question';
import { TokenNotice } from '@/components/token-notice/TokenNotice';
import { makeStyles, ThemedSvgImage } from '@/core/theme';
import { useAppSelector } from '@/store';
import { selectUserDetails } from '@/store/slices/userDetails';
import { useTriageEntry } from './useTriageEntry';

const texts = 'home:triage.welcome';

/** Explains why there are questions before the consultation. The patient can skip them. */
export default function TriageWelcome() {
  const { t } = useTranslation();
  const styles = useStyles();
  const clinic = useAppSelector((state) => selectUserDetails(state).clinica?.nome ?? '');
  const { isStarting, isSkipping, ...entry } = useTriageEntry();
  return (
    <>
      <Page
        title={t(`${texts}.labelTriage`)}
        onBack={entry.goHome}
        progress={
          <View style={styles.skip}>
            {isSkipping ? (
              <Loader loading size="md" outline style={styles.loader} />
            ) : (
              <Link
                label={t(`${texts}.skipTriage`)}
                disabled={isStarting}
                onPress={entry.handleSkipTriage}
                customStyle
              />
            )}
          </View>
        }
        footer={
          <Button
            title={t(`${texts}.labelStart`)}
            busy={isStarting}
            disabled={isSkipping}
            onPress={entry.goForward}
            fullWidth
          />
        }
      >
        <TokenNotice
          text={t('home:triage.startTriage.mainText')}
          action={t('home:triage.startTriage.buttonText')}
        />
        <ThemedSvgImage svg={<TriageClipboard />} containerStyle={styles.drawing} />
        <Question heading={`${t(`${texts}.welcomeTriage`)} ${clinic}!`} text={t(`${texts}.message`)} />
      </Page>
      <LimitExceededModal {...entry.limitSheet} />
    </>
  );
}

const useStyles = makeStyles(() => ({
  // As high as the loader that replaces the link.
  skip: {
    alignItems: 'flex-end',
    justifyContent: 'center',
    height: 48,
    paddingTop: 8,
    paddingHorizontal: 16,
  },
  loader: { alignSelf: 'flex-end' },
  drawing: { alignSelf: 'center' },
}));
