import { useNavigation } from '@react-navigation/native';
import { KairuRating, Tag } from 'kairu-app-components';
import { Touchable } from 'kairu-app-components/shared';
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { ProfessionalLine, TimeLines } from '@/components/appointment/AppointmentHead';
import { Text } from '@/components/text/Text';
import type { Appointment } from '@/core/api/types';
import { ThemeAssets } from '@/core/brand';
import { nameOfType } from '@/core/codes/specialistTexts';
import type { AppointmentList } from '@/core/navigation/routes/appointments';
import { makeStyles } from '@/core/theme';

type Props = { appointment: Appointment; type: AppointmentList };

const texts = 'myAppointments:tabs.tab.cards';

/** An appointment in a list. A tap anywhere on the card opens its details. */
export const AppointmentCard = memo(function AppointmentCard({ appointment, type }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const navigation = useNavigation();
  const { nomeProfissional, urlFoto, especialidade, tipoProfissional, qtdAnexosRecentes = 0 } = appointment;
  const stars = appointment.avaliacaoMedico?.avaliacao;
  const isFinished = type === 'finished';

  return (
    <Touchable
      onPress={() =>
        navigation.navigate('MyAppointments', { screen: 'Details', params: { appointment, type } })
      }
      style={styles.card}
      pressedStyle={styles.pressed}
    >
      <View style={styles.part}>
        <ProfessionalLine
          photo={urlFoto}
          name={nomeProfissional}
          specialty={especialidade || nameOfType(tipoProfissional?.id, tipoProfissional?.descricao)}
          end={<Icon name="chevron" />}
        />
      </View>
      <View style={[styles.part, type === 'canceled' ? styles.cancelled : styles.divided]}>
        <TimeLines at={appointment.dataAtendimentoFmt} />
        {isFinished && ThemeAssets.appType === 'velmora' && (
          <Tag
            label={`${t(`${texts}.recentAttachments`)} (${qtdAnexosRecentes})`}
            primary={qtdAnexosRecentes > 0 ? 'dark' : 'light'}
          />
        )}
      </View>
      {isFinished && (
        <View style={[styles.part, styles.divided, styles.rating]}>
          {stars ? (
            <Text size="small">{t(`${texts}.rating`)}</Text>
          ) : (
            <Tag label={t(`${texts}.rate`)} danger="light" />
          )}
          <KairuRating disabled initialValue={stars ?? 0} distance={2} customHeight={20} />
        </View>
      )}
    </Touchable>
  );
});

const useStyles = makeStyles((colors) => ({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.neutral[100],
    borderRadius: 8,
    backgroundColor: colors.common.white,
  },
  pressed: { backgroundColor: colors.primary[100] },
  part: { gap: 12, padding: 16 },
  divided: { borderTopWidth: 1, borderTopColor: colors.neutral[100] },
  cancelled: { backgroundColor: colors.danger[100] },
  rating: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
  },
}));
