import type { Id, PartnerVideo } from '@/core/api/types';

export type VideoStatus = 'watched' | 'next' | 'locked';

const numberOf = (id: Id) => Number.parseInt(String(id), 10);

/** What the patient can watch: whatever she has seen, and the first video that she has not. */
export function getStatus(videos: PartnerVideo[], watched: Id[]) {
  const seen = new Set(watched.map(numberOf));
  const isWatched = ({ id }: PartnerVideo) => seen.has(numberOf(id));
  const next = videos.find((video) => !isWatched(video));
  return {
    statusOf: (video: PartnerVideo): VideoStatus =>
      isWatched(video) ? 'watched' : video === next ? 'next' : 'locked',
    /** From 0 to 1. A replay changes nothing. */
    progress: videos.length ? videos.filter(isWatched).length / videos.length : 0,
  };
}

/** The platform writes some titles in capitals. */
export const handleVideoName = (name: string) =>
  name.slice(0, 1).toLocaleUpperCase() + name.slice(1).toLocaleLowerCase();
