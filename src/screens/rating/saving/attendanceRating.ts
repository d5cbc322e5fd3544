import type { AttendanceRating, Marks } from '@/core/api/rating';
import type { RatingRoutes } from '@/core/navigation/routes/rating';
import type { Review } from '@/store/slices/review';

/** Five stars praise; fewer leave something to improve. */
export const isPraise = (stars: number | null) => (stars ?? 0) > 4;

type Answers = Omit<RatingRoutes['RecommendOurPlatform'], 'professionalNPS'> & {
  professionalNPS?: number;
  platformNPS: number;
  professional: Review;
  platform: Review;
};

/** What the platform keeps of a rating. Only the tags that belong to the final stars are sent. */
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
