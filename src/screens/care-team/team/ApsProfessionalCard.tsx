import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import type { ApsTeamMember } from '@/core/api/types';
import { nameOfType } from '@/core/codes/specialistTexts';
import { makeStyles, useColors } from '@/core/theme';
import { Avatar } from '../parts/Avatar';

type Props = {
  professional: ApsTeamMember;
  /** Whether a booking with this professional is being prepared. */
  isBusy: boolean;
  onProfile: () => void;
  onSchedule: () => void;
};

/** A member of the care team, with buttons to see the profile and to book a consultation. */
export function ApsProfessionalCard({ professional, isBusy, onProfile, onSchedule }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  const { name = '', photo, specialty, professionalType } = professional;
  return (
    <View style={styles.card}>
      <View style={styles.person}>
        <Avatar name={name} photo={photo} side={56} isBusy={isBusy} />
        <View style={styles.texts}>
          <Text face="bold">{name.trim()}</Text>
          <Text quiet size="small">
            {specialty || nameOfType(professionalType?.id, professionalType?.descricao)}
          </Text>
        </View>
      </View>
      <View style={styles.buttons}>
        <Touchable onPress={onProfile} style={styles.profile}>
          <Icon name="user" color={colors.primary[300]} />
          <Text face="bold" size="small" style={styles.profileText}>
            {t('home:apsTeam.apsProfessionalCard.seeProfile')}
          </Text>
        </Touchable>
        <Button
          title={t('home:apsTeam.apsProfessionalCard.scheduleQuery')}
          size="sm"
          fullWidth
          onPress={onSchedule}
          style={styles.schedule}
        />
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  card: {
    borderWidth: 1,
    borderColor: colors.neutral[100],
    borderRadius: 8,
    backgroundColor: colors.common.white,
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  texts: { flex: 1 },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: colors.neutral[100],
  },
  profile: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  profileText: { flexShrink: 1, color: colors.primary[300] },
  // Keeps the title of the button on one line on small phones.
  schedule: { flex: 1, minWidth: 156 },
}));
