import { Touchable } from 'kairu-app-components/shared';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Button } from '@/components/button/Button';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';
import type { ProfileEntry, ServiceRecord } from '@/core/api/types';
import type { TextKey } from '@/core/i18n';
import { makeStyles, useColors } from '@/core/theme';
import { professionalTypesOf } from './professionalTypes';

type Props = { entry?: ProfileEntry; onClose: () => void };

/** Lists the professional types that the clinic of a profile offers, each with an explanation. */
export function SpecialtiesSheet({ entry, onClose }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const [openId, setOpenId] = useState<string>();
  const patient = entry?.usuario?.paciente;
  const planRole = planRoles[patient?.titularidade ?? ''];

  function close() {
    setOpenId(undefined);
    onClose();
  }

  return (
    <Sheet
      isVisible={Boolean(entry)}
      title={t('auth:multiprofile.specialties')}
      onClose={close}
      footer={<Button title={t('auth:multiprofile.understand')} onPress={close} fullWidth />}
    >
      <View style={styles.patient}>
        <Text face="bold">{patient?.nome}</Text>
        <Text size="small">{patient?.clinica?.nome}</Text>
        <Text size="small">
          {t('auth:multiprofile.profile')}{' '}
          {planRole ? t(planRole) : capitalizeFirst(patient?.titularidade ?? '')}
        </Text>
      </View>
      <Text face="semiBold">{t('auth:multiprofile.specialtiesAvailableToYou')}</Text>
      <View>
        {entry &&
          professionalTypesOf(entry).map((type) => (
            <Specialty
              key={type.id}
              {...type}
              isOpen={type.id === openId}
              onPress={() => setOpenId(type.id === openId ? undefined : type.id)}
            />
          ))}
      </View>
    </Sheet>
  );
}

/** Texts for the patient's role in the health plan, by the name that the platform sends. */
const planRoles: Record<string, TextKey> = {
  TITULAR: 'auth:newSignup.beneficiary.holder',
  DEPENDENTE: 'auth:newSignup.beneficiary.dependent',
};

const capitalizeFirst = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

type SpecialtyProps = ServiceRecord & { isOpen: boolean; onPress: () => void };

function Specialty({ descricaoGeral, descricaoServico, isOpen, onPress }: SpecialtyProps) {
  const styles = useStyles();
  const colors = useColors();
  return (
    <View style={styles.specialty}>
      <Touchable aria-expanded={isOpen} onPress={onPress} style={styles.label}>
        <Text style={styles.labelText}>{descricaoGeral}</Text>
        <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} color={colors.primary[300]} />
      </Touchable>
      {isOpen && (
        <Text size="small" style={styles.description}>
          {descricaoServico}
        </Text>
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  patient: { padding: 16, borderRadius: 8, backgroundColor: colors.primary[100] },
  specialty: { borderBottomWidth: 1, borderBottomColor: colors.neutral[100] },
  label: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 48, paddingVertical: 8 },
  labelText: { flex: 1 },
  description: { paddingBottom: 12, color: colors.neutral[300] },
}));
