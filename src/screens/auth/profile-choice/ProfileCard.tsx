import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Link } from '@/components/link/Link';
import { Loader } from '@/components/loader/Loader';
import { Bullet } from '@/components/text/Bullet';
import { Text } from '@/components/text/Text';
import type { ProfileEntry } from '@/core/api/types';
import { capitalizeWords } from '@/core/format/capitalizeWords';
import { makeStyles, useColors } from '@/core/theme';
import { professionalTypesOf } from './professionalTypes';

type Props = {
  entry: ProfileEntry;
  isBusy: boolean;
  onChoose: () => void;
  /** Called to show the professional types in a sheet. If undefined, the card lists them itself. */
  onShowSpecialties?: () => void;
};

/** One of the login's patients, with the clinic that looks after them and what it offers. */
export function ProfileCard({ entry, isBusy, onChoose, onShowSpecialties }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  const { paciente, nome, clinica } = entry.usuario ?? {};
  const name = capitalizeWords(paciente?.nomeSocial || nome || '');
  const types = onShowSpecialties ? [] : professionalTypesOf(entry);

  return (
    // A tap next to the link chooses the profile, too. This View is no button, because that would hide the link from
    // screen readers.
    <View style={styles.card} onStartShouldSetResponder={() => true} onResponderRelease={onChoose}>
      <Touchable aria-busy={isBusy} onPress={onChoose} style={styles.choice}>
        <View style={styles.texts}>
          <Text face="bold" size="subtitle">
            {name}
          </Text>
          <Text style={styles.clinic}>{clinica?.nome}</Text>
          {types.length > 0 && (
            <Text face="semiBold" size="small" style={styles.offer}>
              {t('auth:multiprofile.specialtiesAvailable')}
            </Text>
          )}
          {types.map(({ id, descricaoGeral }) => (
            <View key={id} style={styles.type}>
              <Bullet lineHeight={22} />
              <Text size="small" style={styles.typeName}>
                {descricaoGeral}
              </Text>
            </View>
          ))}
        </View>
        {isBusy ? <Loader loading outline /> : <Icon name="chevron" color={colors.primary[300]} />}
      </Touchable>
      {onShowSpecialties && (
        <Link
          label={t('auth:multiprofile.seeSpecialties')}
          fontSize={14}
          onPress={onShowSpecialties}
          customStyle
          style={styles.more}
          textStyle={styles.moreText}
        />
      )}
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
  choice: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  texts: { flex: 1 },
  clinic: { color: colors.neutral[300] },
  offer: { marginTop: 8 },
  type: { flexDirection: 'row' },
  typeName: { flex: 1, marginLeft: 8 },
  more: { alignSelf: 'flex-start', marginTop: -4, marginLeft: 16, marginBottom: 16 },
  moreText: { textDecorationLine: 'underline' },
}));
