import { negativeReviewsEnum, positiveReviewsEnum } from '@/core/codes/ratings';
import type { TextKey } from '@/locales/types';

type Tag = { code: string; label: TextKey };

/** The reasons that a patient can pick for the number of stars, and the question above them. */
export type TagSet = { question: TextKey; tags: Tag[] };

/** Both sets have the same codes. The platform recognises by the stars whether a code is praise. */
export type Tags = { improves: TagSet; compliments: TagSet };

const codes = { ...negativeReviewsEnum, ...positiveReviewsEnum };

const professional = 'screens:rateUs.rateProfessional';
const punctuality: Tag = { code: codes.PONTUALIDADE, label: `${professional}.punctuality` };
const attention: Tag = { code: codes.ATENCAO, label: `${professional}.attention` };
const empathy: Tag = { code: codes.EMPATIA, label: `${professional}.empathy` };
const security: Tag = { code: codes.SEGURANCA, label: `${professional}.security` };
const manners: Tag = { code: codes.ATENDIMENTO, label: `${professional}.polite` };
const caution: Tag = { code: codes.CUIDADO, label: `${professional}.caution` };

export const professionalTags: Tags = {
  improves: {
    question: `${professional}.canBetter`,
    tags: [punctuality, attention, empathy, security, manners, caution],
  },
  compliments: {
    question: `${professional}.whatYouLike`,
    tags: [punctuality, empathy, security, attention, manners, caution],
  },
};

const platform = 'screens:rateUs.rateOurPlatform';
const ease: Tag = { code: codes.FACIL, label: `${platform}.easyToUse` };
const support: Tag = { code: codes.SUPORTE, label: `${platform}.support` };
const video: Tag = { code: codes.QUALIDADE_VIDEO_POSITIVO, label: `${platform}.videoQuality` };
const audio: Tag = { code: codes.QUALIDADE_AUDIO_POSITIVO, label: `${platform}.audioQuality` };
const links: Tag = { code: codes.LOGIN_LINKS_ACESSO, label: `${platform}.links` };
const fluidity: Tag = { code: codes.FLUIDEZ, label: `${platform}.fluidity` };

export const platformTags: Tags = {
  improves: {
    question: `${platform}.whatCanBeBetter`,
    tags: [ease, support, video, audio, links, fluidity],
  },
  compliments: {
    question: `${platform}.whatYouLiked`,
    tags: [ease, support, video, links, audio, fluidity],
  },
};
