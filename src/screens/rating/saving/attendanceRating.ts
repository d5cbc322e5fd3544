import type { AttendanceRating, Marks } from '@/core/api/rating';
import type { RatingRoutes } from '@/core/navigation/routes/rating';
import type { Review } from '@/store/slices/review';

/** Five stars count as praise. With fewer, the patient is asked what could be better. */
export const isPraise = (stars: number | null) => (stars ?? 0) > 4;

type Answers = Omit<RatingRoutes['RecommendOurPlatform'], 'professionalNPS'> & {
  professionalNPS?: number;
  platformNPS: number;
  professional: Review;
  platform: Review;
};

/**
 * The rating in the form that the platform expects. Only the tags that belong to the final number of stars are sent.
 */
export function attendanceRating(answers: Answers): AttendanceRating {
  const { appointmentDetail, avaliaProfissional, atendimentoSemChamada } = answers;
  const { idAtendimento } = appointmentDetail;
  const plataforma = marks(answers.platform, answers.platformNPS);
  return avaliaProfissional
    ? {
        idAtendimento,
        avaliaProfissional,
        medico: marks(answers.professional, answers.professionalNPS),
        plataforma,
      }
    : { idAtendimento, avaliaProfissional, atendimentoSemChamada, plataforma };
}

const marks = ({ rate, improves, compliments, comment }: Review, nps?: number): Marks => ({
  avaliacao: rate,
  detalhes: isPraise(rate) ? compliments : improves,
  nps,
  comentario: comment,
});
