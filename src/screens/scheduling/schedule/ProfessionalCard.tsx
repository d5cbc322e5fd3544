import { Touchable } from 'kairu-app-components/shared';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Photo } from '@/components/photo/Photo';
import { Text } from '@/components/text/Text';
import { makeStyles, useColors } from '@/core/theme';
import { useAppSelector } from '@/store';
import { selectScheduled } from '@/store/slices/scheduled';

/** Whose times these are. A tap tells more of him or her. */
export function ProfessionalCard() {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  const professional = useAppSelector((state) => selectScheduled(state).professionalData);
  const about = useAppSelector((state) => selectScheduled(state).professionalDetails.sobre);
  const [isOpen, setIsOpen] = useState(false);
  const { tipoConselho, numeroConselho, conselhoUf } = professional;

  return (
    <Touchable
      aria-expanded={isOpen}
      onPress={() => setIsOpen(!isOpen)}
      style={styles.card}
      pressedStyle={styles.pressed}
    >
      <View style={styles.header}>
        <Photo source={professional.urlFoto} />
        <View style={styles.texts}>
          <Text face="bold">{professional.nomeCompletoComSaudacao || professional.nome}</Text>
          <Text quiet size="small">
            {professional.especialidade}
          </Text>
        </View>
        <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} color={colors.primary[300]} />
      </View>
      {isOpen && (
        <View style={styles.about}>
          {numeroConselho && <Text size="small">{`${tipoConselho} ${numeroConselho}/${conselhoUf}`}</Text>}
          <Text face="bold">{t('home:newScheduledAttendance.schedule.professionalCard.aboutMe')}</Text>
          <Text quiet size="small">
            {about}
          </Text>
        </View>
      )}
    </Touchable>
  );
}

const useStyles = makeStyles((colors) => ({
  card: {
    padding: 16,
    borderWidth: 1,
    borderColor: colors.neutral[100],
    borderRadius: 8,
    backgroundColor: colors.common.white,
  },
  pressed: { backgroundColor: colors.primary[100] },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  about: { gap: 4, marginTop: 12 },
}));
