import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { FormPage } from '@/components/page/FormPage';
import { RadioButton } from '@/components/selection/RadioButton';
import { couldtConsult } from '@/core/codes/ratings';
import { useScreen } from '@/core/navigation';
import { useAppDispatch } from '@/store';
import { clearProfessionalReview } from '@/store/slices/ratingProfessional';
import { Comment } from '../rating-page/Comment';
import { useRatingFrame } from '../rating-page/useRatingFrame';

type Reason = keyof typeof couldtConsult;

const texts = 'screens:rateUs.cannotConsult';
const reasons = {
  NAO_CONSEGUIU_ENTRAR_CONSULTA: `${texts}.couldntEnterTheQuery`,
  AUDIO_VIDEO_NAO_FUNCIONOU: `${texts}.audioOrVideoProblems`,
  CHAMADA_CAIU: `${texts}.callDropped`,
  NAO_VIU_CHAMADA_PROFISSIONAL: `${texts}.didntSeeTheCall`,
  ACESSOU_DEPOIS_HORARIO: `${texts}.loggedAfterHours`,
  PROFISSIONAL_NAO_ESTAVA: `${texts}.professionalWasntThere`,
  NAO_RECEBEU_LINK_CONSULTA: `${texts}.didntReceiveTheLink`,
  CONSULTA_CANCELADA: `${texts}.appointmentCanceled`,
  OUTRO_MOTIVO: `${texts}.anotherReason`,
} as const satisfies Record<Reason, string>;
const codes = Object.values(couldtConsult);

/** Asks why a consultation did not take place. */
export default function CannotConsult() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { navigation, params } = useScreen<'CannotConsult'>();
  const { appointmentDetail, avaliaProfissional } = params;
  const [motivo, setMotivo] = useState<Reason | ''>('');
  const [comentario, setComentario] = useState('');
  const needsComment = motivo === 'OUTRO_MOTIVO';

  const openNext = () =>
    navigation.navigate('RateOurPlatform', {
      appointmentDetail,
      avaliaProfissional,
      atendimentoSemChamada: { motivo, comentario },
    });

  const frame = useRatingFrame({
    section: 'cannotConsult',
    tookPlace: avaliaProfissional,
    isAnswered: motivo !== '' && !(needsComment && comentario === ''),
    onRate: openNext,
    clearAnswers: () => dispatch(clearProfessionalReview()),
  });

  return (
    <FormPage
      {...frame}
      heading={t(`${texts}.whatHappened`)}
      isFormNeeded={needsComment}
      before={
        <RadioButton
          unstyled
          label={t(`${texts}.whatHappened`)}
          data={codes.map((value) => ({ value, label: t(reasons[value]) }))}
          selectedRadio={({ value }) => setMotivo(value)}
          boxStyle={styles.reason}
        />
      }
    >
      <Comment
        section="cannotConsult"
        placeholder={t(`${texts}.${needsComment ? 'leftACommentMandatory' : 'leftAComment'}`)}
        onChange={setComentario}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({ reason: { minHeight: 44 } });
