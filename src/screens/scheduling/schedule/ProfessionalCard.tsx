import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Card } from '@/components/page/Card';
import { Photo } from '@/components/photo/Photo';
import { Text } from '@/components/text/Text';
import { useColors } from '@/core/theme';
import { useAppSelector } from '@/store';
import { selectScheduled } from '@/store/slices/scheduled';

/** The professional whose free times are shown. A tap expands further information, if the platform has any. */
export function ProfessionalCard() {
  const { t } = useTranslation();
  const colors = useColors();
  const professional = useAppSelector((state) => selectScheduled(state).professionalData);
  const about = useAppSelector((state) => selectScheduled(state).professionalDetails.sobre);
  const [isOpen, setIsOpen] = useState(false);
  const { tipoConselho, numeroConselho, conselhoUf } = professional;
  const council =
    numeroConselho &&
    [tipoConselho, [numeroConselho, conselhoUf].filter(Boolean).join('/')].filter(Boolean).join(' ');
  const hasDetails = Boolean(council || about);

  return (
    <Card {...(hasDetails && { 'aria-expanded': isOpen, onPress: () => setIsOpen(!isOpen) })}>
      <View style={styles.header}>
        <Photo source={professional.urlFoto} />
        <View style={styles.texts}>
          <Text face="bold">{professional.nomeCompletoComSaudacao || professional.nome}</Text>
          <Text quiet size="small">
            {professional.especialidade}
          </Text>
        </View>
        {hasDetails && <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} color={colors.primary[300]} />}
      </View>
      {isOpen && (
        <View style={styles.about}>
          {council && <Text size="small">{council}</Text>}
          {about && (
            <>
              <Text face="bold">{t('home:newScheduledAttendance.schedule.professionalCard.aboutMe')}</Text>
              <Text quiet size="small">
                {about}
              </Text>
            </>
          )}
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  about: { gap: 4, marginTop: 4 },
});
