import { resultOf } from '@/core/api/answer';
import { readProfessional } from '@/core/api/professionals';
import type { Id, ProfessionalDetail } from '@/core/api/types';
import { usePatientAnswer } from './usePatientAnswer';

/** The details of a professional. Null if the platform has none. */
export const useProfessional = (id: Id | undefined) =>
  usePatientAnswer<ProfessionalDetail | null>({
    name: `professional/${id}`,
    isEnabled: id !== undefined,
    async request(token) {
      if (id === undefined) return null;
      const answer = await readProfessional(id, token);
      // Some brands have no such details, and their app cancels the request.
      return answer.kind === 'unanswered' && answer.isCancelled ? null : resultOf(answer);
    },
  });
