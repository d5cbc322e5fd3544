import { Touchable } from 'kairu-app-components/shared';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { BusySign } from '@/components/loader/BusySign';
import { Card } from '@/components/page/Card';
import { Pictured } from '@/components/page/Pictured';
import { Photo } from '@/components/photo/Photo';
import { Text } from '@/components/text/Text';
import type { ProfessionalDetail, QueueEntry } from '@/core/api/types';
import { nameOfType } from '@/core/codes/specialistTexts';
import { capitalizeWords } from '@/core/format/capitalizeWords';
import { makeStyles } from '@/core/theme';
import { useProfessional } from '@/flows/loading/useProfessional';

const texts = 'home:immediateAttendance.waitingRoom';

/**
 * The professional who will see the patient, once known. A tap shows more details. The `key` closes the details if
 * another professional takes over.
 */
export const ProfessionalCard = ({ queue }: { queue: QueueEntry }) => (
  <OneProfessional key={queue.idProfissional} queue={queue} />
);

function OneProfessional({ queue }: { queue: QueueEntry }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { idProfissional, nomeProfissional, fotoProfissional } = queue;
  const type = nameOfType(queue.idTipoProfissional, queue.tipoProfissional);
  const [isOpen, setIsOpen] = useState(false);
  const detail = useProfessional(idProfissional);
  const hasMore = Boolean(nomeProfissional && idProfissional) && detail.value !== null;

  const toggle = () => {
    if (!isOpen && detail.step === 'unreachable') detail.reload();
    setIsOpen(!isOpen);
  };
  const head = (
    <Pictured
      picture={<Photo source={fotoProfissional} side={40} />}
      end={hasMore && <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} />}
    >
      <Text face="bold" style={styles.name}>
        {nomeProfissional ? capitalizeWords(nomeProfissional) : t(`${texts}.waitingProfessional`)}
      </Text>
      {type && (
        <Text quiet size="small">
          {type}
        </Text>
      )}
    </Pictured>
  );

  return (
    <Card>
      {hasMore ? (
        <Touchable aria-expanded={isOpen} onPress={toggle} reach={16}>
          {head}
        </Touchable>
      ) : (
        head
      )}
      {isOpen && hasMore && (
        <>
          {detail.step === 'loading' && <BusySign size="md" />}
          {detail.step === 'unreachable' && (
            <Text role="alert" size="small">
              {t('auth:login.connectionProblem')}
            </Text>
          )}
          {detail.value && <Details {...detail.value} />}
        </>
      )}
    </Card>
  );
}

function Details({ conselho, sobre, qualificacoes = [] }: ProfessionalDetail) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.details}>
      {conselho && (
        <Text quiet size="small">
          {conselho}
        </Text>
      )}
      {sobre && (
        <View>
          <Text face="bold">{t(`${texts}.aboutMe`)}</Text>
          <Text quiet size="small">
            {sobre}
          </Text>
        </View>
      )}
      {qualificacoes.length > 0 && <Text face="bold">{t(`${texts}.academicFormation`)}</Text>}
      {qualificacoes.map(({ anoFormacao, nomeCurso, nomeInstituicao }) => (
        <View key={`${anoFormacao} ${nomeCurso} ${nomeInstituicao}`}>
          <Text face="bold" size="small">
            {anoFormacao}
          </Text>
          <Text quiet size="small">
            {nomeCurso}
          </Text>
          <Text quiet size="small">
            {nomeInstituicao}
          </Text>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  name: { color: colors.primary[300] },
  details: { gap: 8, paddingTop: 8 },
}));
