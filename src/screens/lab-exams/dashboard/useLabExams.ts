import { useEffect, useEffectEvent, useState } from 'react';
import { listLabExams, readLabStatus } from '@/core/api/labs';
import { reasonOf } from '@/core/api/reasonOf';
import type { LabExam, LabIntegrationStatus } from '@/core/api/types';
import { t } from '@/core/i18n';
import { forgetConnectedLabs } from '@/flows/labs/connectedLabs';
import { forPatient } from '@/flows/loading/forPatient';

/** What stands in the way of her results, told in a sheet. */
export type Problem = 'refusedByLab' | 'notReleased' | 'brokenConnection';

/** The laboratories take their time: asking again at once would bring the same. */
const timeForNews = 2000;

const wait = (ms: number) => new Promise((done) => setTimeout(done, ms));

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

  /** Answers with the fresh list, for whoever needs an address that has run out. */
  async function loadExams(): Promise<LabExam[]> {
    setLost(undefined);
    const list = await counted(() => forPatient(listLabExams));
    if (!list) setLost(t('auth:login.connectionProblem'));
    if (!Array.isArray(list)) return [];
    if (list.length === 0) setProblem('notReleased');
    else setExams(list);
    return list;
  }

  function follow(next?: LabIntegrationStatus) {
    setStatus(next);
    if (next === 'EMPTY' || next === 'SUCCESS') loadExams();
    if (next === 'ERROR') setProblem('brokenConnection');
    if (next === 'UNAUTHORIZED') {
      setProblem('refusedByLab');
      forgetConnectedLabs();
    }
  }

  async function checkStatus() {
    setLost(undefined);
    const answer = await counted(async () => {
      const news = await forPatient(readLabStatus);
      if (status) await wait(timeForNews);
      return news;
    });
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
    exams,
    isBusy: requests > 0,
    problem,
    closeProblem: () => setProblem(undefined),
    lost,
    loadExams,
    refresh: () => (status && status !== 'HOLDING' ? void loadExams() : void checkStatus()),
  };
}
