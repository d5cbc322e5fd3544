import { useEffect, useEffectEvent, useState } from 'react';
import { listLabExams, readLabStatus } from '@/core/api/labs';
import { reasonOf } from '@/core/api/reasonOf';
import type { LabExam, LabIntegrationStatus } from '@/core/api/types';
import { t } from '@/core/i18n';
import { delay } from '@/core/time/delay';
import { forgetConnectedLabs } from '@/flows/labs/connectedLabs';
import { forPatient } from '@/flows/loading/forPatient';

/** What stands in the way of her results, told in a sheet. */
export type Problem = 'refusedByLab' | 'notReleased' | 'brokenConnection';

/** The connection states that explain an empty list. In all others, no results have been released yet. */
const connectionProblems: Partial<Record<LabIntegrationStatus, Problem>> = {
  ERROR: 'brokenConnection',
  UNAUTHORIZED: 'refusedByLab',
};

/** The laboratories take their time: asking again at once would bring the same. */
const timeForNews = 2000;

/** Her results, once her account at the laboratories is connected. */
export function useLabExams() {
  const [status, setStatus] = useState<LabIntegrationStatus>();
  const [exams, setExams] = useState<LabExam[]>([]);
  const [problem, setProblem] = useState<Problem>();
  /** Why something did not come that can be asked for again. */
  const [lost, setLost] = useState<string>();
  const [requests, setRequests] = useState(0);

  async function counted<Result>(work: () => Promise<Result>) {
    setRequests((count) => count + 1);
    const result = await work();
    setRequests((count) => count - 1);
    return result;
  }

  async function loadExams(connection = status) {
    setLost(undefined);
    const list = await counted(() => forPatient(listLabExams));
    if (!list) return setLost(t('auth:login.connectionProblem'));
    if (!Array.isArray(list)) return;
    if (list.length > 0) return setExams(list);
    setProblem((connection && connectionProblems[connection]) ?? 'notReleased');
  }

  /** The newest address of a document, for one that has run out. Nothing is told of it: she is reading. */
  async function renewAddress({ code }: LabExam): Promise<string | undefined> {
    const list = await forPatient(listLabExams);
    if (!Array.isArray(list) || list.length === 0) return undefined;
    setExams(list);
    return list.find((exam) => exam.code === code)?.pathS3DownloadFile;
  }

  function follow(next?: LabIntegrationStatus) {
    setStatus(next);
    if (next === 'EMPTY' || next === 'SUCCESS') loadExams(next);
    if (next === 'UNAUTHORIZED') forgetConnectedLabs();
    setProblem(next && connectionProblems[next]);
  }

  async function checkStatus() {
    setLost(undefined);
    const answer = await counted(() =>
      forPatient(async (token) => {
        const news = await readLabStatus(token);
        if (status) await delay(timeForNews);
        return news;
      }),
    );
    if (answer.kind === 'overtaken') return;
    if (answer.kind !== 'accepted' || !answer.object) return setLost(reasonOf(answer));
    if (answer.object.status !== status) follow(answer.object.status);
  }

  const open = useEffectEvent(checkStatus);
  useEffect(() => {
    open();
  }, []);

  return {
    isHolding: status === 'HOLDING',
    /** There is nothing to see, and she has closed whatever told her why. */
    canVerify: status === 'HOLDING' || (status !== undefined && requests === 0 && exams.length === 0),
    exams,
    isBusy: requests > 0,
    problem,
    closeProblem: () => setProblem(undefined),
    lost,
    renewAddress,
    refresh: () => void (status && status !== 'HOLDING' ? loadExams() : checkStatus()),
  };
}
