import { useTranslation } from 'react-i18next';
import { useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { SimpleModal } from '@/components/modal/SimpleModal';
import { Page } from '@/components/page/Page';
import { GetSpecialistAssets } from '@/components/professional-types/specialistAssets';
import { Text } from '@/components/text/Text';
import { WaitingTimeModal } from '@/components/waiting-time-modal/WaitingTimeModal';
import { makeStyles } from '@/core/theme';
import { useAppSelector } from '@/store';
import { selectGreetingName } from '@/store/patientName';
import { CallTestModal } from './CallTestModal';
import { choicesOf } from './choicesOf';
import { useChoice } from './useChoice';

/** Asks whether the patient wants a consultation now or an appointment. */
export default function ChooseAttendance() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { params, step, wait, message, backToChoice, ...choice } = useChoice();
  const name = useAppSelector(selectGreetingName);
  const choices = choicesOf(params);
  const drawingHeight = drawingHeightFor(useWindowDimensions().height - (choices.nowNote ? 100 : 0));

  return (
    <>
      <Page
        title={params.professionalTypeLabel}
        onBack={choice.goBack}
        heading={`${t('home:chooseAttendance.whenYouWant')} ${name}?`}
        footer={
          <>
            {choices.nowNote && (
              <Text quiet size="small">
                {t('home:chooseAttendance.ifYouWant')}
              </Text>
            )}
            {choices.now && (
              <Button
                title={t('home:chooseAttendance.rightNow')}
                busy={step === 'checking'}
                onPress={choice.handleClickImmediate}
                fullWidth
              />
            )}
            {choices.or && <Text style={styles.or}>{t('home:chooseAttendance.or')}</Text>}
            {choices.laterNote && (
              <Text quiet size="small">
                {t('home:chooseAttendance.ifYouWantSchedule')}
              </Text>
            )}
            {choices.later && (
              <Button
                title={t('home:chooseAttendance.wantSchedule')}
                onPress={choice.handleClickScheduled}
                outline={choices.now}
                fullWidth
              />
            )}
          </>
        }
      >
        {drawingHeight > 0 && (
          <View style={styles.drawing}>
            {GetSpecialistAssets(params.professionalTypeId, undefined, drawingHeight)}
          </View>
        )}
      </Page>
      <WaitingTimeModal
        visible={step === 'waitingTime'}
        {...wait}
        onPress={choice.offerCallTest}
        onDismiss={backToChoice}
        onRequestClose={backToChoice}
      />
      <CallTestModal
        showCallTestModal={step === 'callTest'}
        closeCallTestModal={backToChoice}
        goTestCall={choice.goTestCall}
      />
      <SimpleModal
        modalVisible={step === 'notPossible'}
        modalMessage={t('home:chooseAttendance.ops')}
        subtitle={message}
        onPress={backToChoice}
      />
    </>
  );
}

/** On small phones, the buttons need some or all of the space of the drawing. */
const drawingHeightFor = (height: number) => (height >= 600 ? 140 : height >= 500 ? 96 : 0);

const useStyles = makeStyles(() => ({
  drawing: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  or: { textAlign: 'center' },
}));
