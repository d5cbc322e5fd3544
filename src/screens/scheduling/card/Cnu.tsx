import { Touchable } from 'kairu-app-components/shared';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Card } from '@/components/page/Card';
import { Loaded } from '@/components/page/Loaded';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/text/Text';
import { outageAsNoAnswer } from '@/core/api/answer';
import { listHealthPlanCards } from '@/core/api/intake';
import type { HealthPlanCard } from '@/core/api/types';
import { useScreen } from '@/core/navigation';
import { makeStyles } from '@/core/theme';
import { usePatientAnswer } from '@/flows/loading/usePatientAnswer';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectScheduled, storeAttendanceData } from '@/store/slices/scheduled';
import { BookedProfessional, BookedTime } from '../parts/BookingFacts';

const texts = 'home:newScheduledAttendance.cnu';

/** Asks which health-plan card the appointment should be booked with. */
export default function Cnu() {
  const { t } = useTranslation();
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { navigation } = useScreen<'Cnu'>();
  const attendanceData = useAppSelector((state) => selectScheduled(state).attendanceData);
  const [chosen, setChosen] = useState<HealthPlanCard>();
  const cards = usePatientAnswer<HealthPlanCard[]>({
    name: 'healthPlanCards',
    isRemembered: false,
    async request(token) {
      const answer = outageAsNoAnswer(await listHealthPlanCards(token));
      return answer.kind === 'accepted' ? (answer.object ?? []) : undefined;
    },
  });

  function openConfirmation() {
    dispatch(storeAttendanceData({ ...attendanceData, cnu: chosen }));
    navigation.navigate('Confirmation');
  }

  return (
    <Page
      background="light"
      title={attendanceData.professionalTypeLabel}
      onBack={navigation.goBack}
      heading={t(`${texts}.selectHealthInsurance`)}
      text={t(`${texts}.selectHealthInsuranceCard`)}
      footer={
        <Button
          title={t(`${texts}.continue`)}
          disabled={!chosen?.convenio?.id}
          onPress={openConfirmation}
          fullWidth
        />
      }
    >
      <Card title={t(`${texts}.attendanceDetails`)}>
        <BookedProfessional />
        <BookedTime />
      </Card>
      <Loaded from={cards}>
        {(list) =>
          list.length === 0 ? (
            <Text>{t('controls:noPlanCards')}</Text>
          ) : (
            <View role="radiogroup" style={styles.list}>
              {list.map((card) => (
                <Touchable
                  key={card.id ?? card.numeroCartao}
                  role="radio"
                  aria-checked={card === chosen}
                  onPress={() => setChosen(card)}
                  style={[styles.card, card === chosen && styles.chosen]}
                >
                  <Text face="bold">{card.convenio?.name}</Text>
                  {card.numeroCartao && (
                    <Text quiet size="small">
                      {`${t(`${texts}.lastNumbers`)} ${card.numeroCartao.slice(-4)}`}
                    </Text>
                  )}
                </Touchable>
              ))}
            </View>
          )
        }
      </Loaded>
    </Page>
  );
}

const useStyles = makeStyles((colors) => ({
  list: { gap: 12 },
  card: {
    minHeight: 72,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.neutral[100],
    borderRadius: 8,
    backgroundColor: colors.common.white,
  },
  chosen: { borderColor: colors.primary[300], boxShadow: `0 0 0 2px ${colors.primary[200]}` },
}));
