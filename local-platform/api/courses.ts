import type { PartnerVideo } from '@/core/api/types';
import { ownState } from '../ownState';
import type { Patient } from '../world';
import { forPatients, ok, refuse } from './answers';

/** The videos of the course. They include titles in capitals and a video in two parts, to test both. */
const course: Omit<PartnerVideo, 'url' | 'watched'>[] = [
  { id: 31, name: 'O QUE É COMUNICAÇÃO NÃO VIOLENTA', duration: '4 min' },
  { id: 32, name: 'Observar sem julgar', duration: '6 min', part: 1 },
  { id: 33, name: 'Observar sem julgar', duration: '5 min', part: 2 },
  { id: 34, name: 'PEDIR EM VEZ DE EXIGIR', duration: '7 min' },
];

const watchedBy = ownState((_: Patient) => new Set<number>());

const general = forPatients({
  'GET R/vlm-plus/communication-non-violence/general-videos-info': ({ patient, origin }) =>
    ok(
      course.map(
        (video): PartnerVideo => ({
          ...video,
          // All videos play the same short film.
          url: `${origin}/lesson.webm`,
          watched: watchedBy(patient).has(video.id),
        }),
      ),
    ),
  'POST R/vlm-plus/communication-non-violence/:video': ({ patient, params }) => {
    const video = course.find(({ id }) => String(id) === params.video);
    if (!video) return refuse(404, 'Vídeo não encontrado.');
    watchedBy(patient).add(video.id);
    return ok(null);
  },
});

/** The same endpoints for the brand "orquilo", under its own addresses. */
const ofOrquilo = Object.fromEntries(
  Object.entries(general).map(([route, handle]) => [
    route.replace('non-violence/', 'non-violence/oq/'),
    handle,
  ]),
);

export const routes = { ...general, ...ofOrquilo };
