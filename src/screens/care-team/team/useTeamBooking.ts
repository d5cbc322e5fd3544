import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { readProfessional } from '@/core/api/professionals';
import type { ApsTeamMember } from '@/core/api/types';
import { useScreen } from '@/core/navigation';
import { forPatient } from '@/flows/loading/forPatient';
import { useNewestRun } from '@/flows/loading/newestRun';
import { beginTeamBooking, fromTeamList } from '../parts/beginTeamBooking';

/**
 * Loads the details of a professional, then opens their calendar. Only the last tap counts, and none after the
 * patient has left the screen.
 */
export function useTeamBooking() {
  const { navigation } = useScreen<'ApsTeam'>();
  const runs = useNewestRun();
  const [loadingMember, setLoadingMember] = useState<ApsTeamMember>();

  useFocusEffect(
    useCallback(
      () => () => {
        runs.cancel();
        setLoadingMember(undefined);
      },
      [runs],
    ),
  );

  async function schedule(member: ApsTeamMember) {
    if (loadingMember === member) return;
    const isNewest = runs.start();
    setLoadingMember(member);
    const answer = await forPatient((token) => readProfessional(member.idProfessional, token));
    if (!isNewest()) return;
    setLoadingMember(undefined);
    if (answer.kind === 'overtaken') return;
    beginTeamBooking(member, answer.kind === 'accepted' ? answer.object : null, fromTeamList);
    navigation.navigate('Schedule');
  }

  return { loadingMember, schedule };
}
