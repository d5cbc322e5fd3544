import type { IconName } from '@/assets/kit/Icon';
import { environment } from '@/core/environment';
import type { TextKey } from '@/core/i18n';

const links = environment.velmoraPlustLinks;

const list = 'screens:oqPartnersContent.maternalOptionsContainer';
const page = `${list}.supportOptions` as const;
const listEvents = 'tags:maternalSupport.maternalOptionsContainer';
const pageEvents = 'tags:maternalSupport.supportOptions';

type Topic = {
  /** Identifies the topic in route parameters. */
  index: number;
  /** Title in the list of topics. It may be longer than `title`, which is shown on the topic's own screen. */
  label: TextKey;
  event: TextKey;
  title: TextKey;
  video: { address: string; duration: TextKey; event: TextKey };
  /** The second offer of a topic, besides the video. It opens a screen of the app or a page outside it. */
  content: {
    kind: TextKey;
    icon: IconName;
    title: TextKey;
    event: TextKey;
    opens: { screen: 'PregnancyeCarrer' | 'Quiz' | 'Burnout' | 'Template' } | { address: string };
  };
};

export const topics: Topic[] = [
  {
    index: 1,
    label: `${list}.willBeMother`,
    event: `${listEvents}.goingToBeMother`,
    title: `${page}.willBeMother`,
    video: {
      address: links.maternalSupportWillBeMotherVideo,
      duration: `${page}.twoMin`,
      event: `${pageEvents}.goingBeMotherVideo`,
    },
    content: {
      kind: `${page}.article`,
      icon: 'file',
      title: `${page}.howBalance`,
      event: `${pageEvents}.willBeMotherArticle`,
      opens: { screen: 'PregnancyeCarrer' },
    },
  },
  {
    index: 2,
    label: `${list}.howTell`,
    event: `${listEvents}.tellWantToBeMother`,
    title: `${page}.howTell`,
    video: {
      address: links.maternalSupportHowTellVideo,
      duration: `${page}.twoMin`,
      event: `${pageEvents}.wantBeMotherVideo`,
    },
    content: {
      kind: `${page}.podcast`,
      icon: 'microphone',
      title: `${page}.hiredPregnant`,
      event: `${pageEvents}.wantBeMotherPodcast`,
      opens: { address: links.maternalSupportHiredPregnantPodcast },
    },
  },
  {
    index: 3,
    label: `${list}.readaptation`,
    event: `${listEvents}.reonboardingReadaptation`,
    title: `${page}.readaptation`,
    video: {
      address: links.maternalSupportReadaptationVideo,
      duration: `${page}.oneMin`,
      event: `${pageEvents}.reonboardingReadaptationVideo`,
    },
    content: {
      kind: `${page}.quiz2`,
      icon: 'help',
      title: `${page}.itsTime`,
      event: `${pageEvents}.reonboardingReadaptationQuiz`,
      opens: { screen: 'Quiz' },
    },
  },
  {
    index: 4,
    label: `${list}.greatMother`,
    event: `${listEvents}.superMom`,
    title: `${page}.greatMother`,
    video: {
      address: links.maternalSupportGreatMotherVideo,
      duration: `${page}.twoMin`,
      event: `${pageEvents}.superMomVideo`,
    },
    content: {
      kind: `${page}.article`,
      icon: 'file',
      title: `${page}.avoidBurnout`,
      event: `${pageEvents}.superMomArticle`,
      opens: { screen: 'Burnout' },
    },
  },
  {
    index: 5,
    label: `${list}.comeWith`,
    event: `${listEvents}.comeWithTheMother`,
    title: `${page}.comeWith`,
    video: {
      address: links.maternalSupportComeWithVideo,
      duration: `${page}.twoMin`,
      event: `${pageEvents}.comeWithMotherVideo`,
    },
    content: {
      kind: `${page}.template2`,
      icon: 'pencil',
      title: `${page}.templatePlaning`,
      event: `${pageEvents}.comeWithMotherTemplate`,
      opens: { screen: 'Template' },
    },
  },
];
