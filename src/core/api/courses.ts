import { ThemeAssets } from '@/core/brand';
import { resultOf } from './answer';
import { apiBaseURL } from './client';
import { path } from './path';
import type { Id, PartnerVideo } from './types';

const root =
  ThemeAssets.appType === 'orquilo'
    ? 'vlm-plus/communication-non-violence/oq'
    : 'vlm-plus/communication-non-violence';

/** The videos of the course on non-violent communication. Undefined if they cannot be loaded. */
export async function listCourseVideos(token?: string): Promise<PartnerVideo[] | undefined> {
  const answer = await apiBaseURL.get<PartnerVideo[]>(`${root}/general-videos-info`, {
    token,
    judge: 'http',
  });
  return answer.kind === 'accepted' && Array.isArray(answer.object) ? answer.object : undefined;
}

/** Reports that the patient has watched a video to its end. Resolves to false if the platform has not answered. */
export async function reportVideoEnd(videoId: Id, token?: string): Promise<boolean> {
  const answer = await apiBaseURL.post(`${root}${path`/${videoId}`}`, {}, { token, judge: 'http' });
  return resultOf(answer) !== undefined;
}
