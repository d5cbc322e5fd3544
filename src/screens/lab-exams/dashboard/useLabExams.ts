import { useEffect, useEffectEvent, useState } from 'react';
import { listLabExams, readLabStatus } from '@/core/api/labs';
import { reasonOf } from '@/core/api/reasonOf';
import type { LabExam, LabIntegrationStatus } from '@/core/api/types';
import { t } from '@/core/i18n';
import { delay } from '@/core/time/delay';
import { forgetConnectedLabs } from '@/flows/labs/connectedLabs';
import { forPatient } from '@/flows/loading/forPatient';

/** Why there are no results. A sheet explains it. */
export type Problem = 'refusedByLab' | 'notReleased' | 'brokenConnection';

/** The connection states that explain an empty list. In all others, no results have been released yet. */
const connectionProblems: Partial<Record<LabIntegrationStatus, Problem>> = {
  ERROR: 'brokenConnection',
  UNAUTHORIZED: 'refusedByLab',
};

/**
 * How long (ms) the loader stays when the patient checks the status again. The laboratories need some time, so
 * checking sooner is no use.
 */
const recheckLoaderMs = 2000;

/** The patient's results, and the state of the connection to the laboratories. */
export function useLabExams() {
  const [status, setStatus] = useState<LabIntegrationStatus>();
  const [exams, setExams] = useState<LabExam[]>([]);
  const [problem, setProblem] = useState<Problem>();
  /** The reason why the status or the results could not be loaded. The patient can try again. */
  const [loadError, setLoadError] = useState<string>();
  const [pendingRequests, setPendingRequests] = useState(0);

  async function withLoader<Result>(work: () => Promise<Result>) {
    setPendingRequests((count) => count + 1);
    const result = await work();
    setPendingRequests((count) => count - 1);
    return result;
  }

  async function loadExams(connection = status) {
    setLoadError(undefined);
    const list = await withLoader(() => forPatient(listLabExams));
    if (!list) return setLoadError(t('auth:login.connectionProblem'));
    // Ignores the answer if another patient is in use.
    if (!Array.isArray(list)) return;
    if (list.length > 0) return setExams(list);
    setProblem((connection && connectionProblems[connection]) ?? 'notReleased');
  }

  /**
   * Returns the newest address of a document whose address has expired. No loader and no message appear, because the
   * patient is reading.
   */
  async function renewAddress({ code }: LabExam): Promise<string | undefined> {
    const list = await forPatient(listLabExams);
    if (!Array.isArray(list) || list.length === 0) return undefined;
    setExams(list);
    return list.find((exam) => exam.code === code)?.pathS3DownloadFile;
  }

  function applyStatus(next?: LabIntegrationStatus) {
    setStatus(next);
    if (next === 'EMPTY' || next === 'SUCCESS') loadExams(next);
    if (next === 'UNAUTHORIZED') forgetConnectedLabs();
    setProblem(next && connectionProblems[next]);
  }

  async function checkStatus() {
    setLoadError(undefined);
    const answer = await withLoader(() =>
      forPatient(async (token) => {
        const reply = await readLabStatus(token);
        if (status) await delay(recheckLoaderMs);
        return reply;
      }),
    );
    if (answer.kind === 'overtaken') return;
    if (answer.kind !== 'accepted' || !answer.object) return setLoadError(reasonOf(answer));
    if (answer.object.status !== status) applyStatus(answer.object.status);
  }

  const checkFirst = useEffectEvent(checkStatus);
  useEffect(() => {
    checkFirst();
  }, []);

  return {
    isHolding: status === 'HOLDING',
    /** Whether the patient can check again: the connection is in progress, or the list is empty. */
    canVerify: status === 'HOLDING' || (status !== undefined && pendingRequests === 0 && exams.length === 0),
    exams,
    isBusy: pendingRequests > 0,
    problem,
    closeProblem: () => setProblem(undefined),
    loadError,
    renewAddress,
    /** Requests the results, or first the status as long as it is unknown or "HOLDING". */
    refresh: () => void (status && status !== 'HOLDING' ? loadExams() : checkStatus()),
  };
}
