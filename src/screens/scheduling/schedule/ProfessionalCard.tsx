import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Card } from '@/components/page/Card';
import { Pictured } from '@/components/page/Pictured';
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
      <Pictured
        picture={<Photo source={professional.urlFoto} />}
        end={hasDetails && <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} color={colors.primary[300]} />}
      >
        <Text face="bold">{professional.nomeCompletoComSaudacao || professional.nome}</Text>
        <Text quiet size="small">
          {professional.especialidade}
        </Text>
      </Pictured>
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

const styles = StyleSheet.create({ about: { gap: 4, marginTop: 4 } });
