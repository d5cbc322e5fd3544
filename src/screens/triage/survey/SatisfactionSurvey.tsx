import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Star } from '@/assets/kit/Star';
import { Button } from '@/components/button/Button';
import { Header } from '@/components/header/Header';
import { Link } from '@/components/link/Link';
import { FormPage } from '@/components/page/FormPage';
import { RatingComponent } from '@/components/rating-component/RatingComponent';
import { Text } from '@/components/text/Text';
import { Textbox } from '@/components/textbox/Textbox';
import { makeStyles, useColors } from '@/core/theme';
import { useSurvey } from './useSurvey';

const texts = 'home:triage.satisfactionSurvey';

/** Asks how the patient liked the triage, while they wait for the professional. */
export default function SatisfactionSurvey() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { neutral, warning } = useColors();
  const { nota, isSending, ...actions } = useSurvey();
  // The label for each number of stars.
  const labels = [
    '',
    t(`${texts}.dissatisfied`),
    ' ',
    t(`${texts}.satisfied`),
    ' ',
    t(`${texts}.verySatisfied`),
  ];

  return (
    <FormPage
      bar={<Header label={t(`${texts}.satisfactionSurvey`)} />}
      progress={
        <Link
          label={t(`${texts}.skip`)}
          disabled={isSending}
          onPress={actions.skip}
          customStyle
          style={styles.skip}
        />
      }
      isSending={isSending}
      footer={
        <Button
          title={t(`${texts}.sendSurvey`)}
          busy={isSending}
          disabled={nota === 0}
          onPress={actions.handleSendSurvey}
          fullWidth
        />
      }
      before={
        <>
          <Text>{t(`${texts}.survey`)}</Text>
          <View style={styles.rating}>
            <RatingComponent
              label={t(`${texts}.satisfactionSurvey`)}
              initialValue={0}
              distance={5}
              CustomActiveComponent={<Star height={44} fill={warning[300]} />}
              CustomInactiveComponent={<Star height={44} stroke={neutral[200]} />}
              onChangeValue={actions.setNota}
            />
            <Text aria-live="polite" face="semiBold" style={styles.label}>
              {labels[nota]}
            </Text>
          </View>
        </>
      }
    >
      <Text face="bold" size="subtitle">
        {t(`${texts}.suggestion`)}
      </Text>
      <Textbox
        placeholder={t(`${texts}.placeholder`)}
        numberOfLines={6}
        maxLength={500}
        onChangeValue={actions.setComentario}
      />
    </FormPage>
  );
}

const useStyles = makeStyles(() => ({
  skip: { alignItems: 'flex-end', paddingTop: 12, paddingBottom: 4, paddingHorizontal: 16 },
  rating: { gap: 8 },
  label: { minHeight: 24, textAlign: 'center' },
}));
