import { Platform } from 'react-native';
import {
  DigitalAcademy,
  FinancialHelp,
  GoodNight,
  GoodTalk,
  GuidedMeditation,
  LegalHelp,
  LifeInsurance,
  MotherAndChild,
  OnlineClass,
  YogaClass,
} from '@/assets/drawings/wellBeing';
import type { Drawing } from '@/assets/kit/Canvas';
import type { TextKey } from '@/core/i18n';
import { type PartnerId, partners } from './partners';

type Offer = { partner: PartnerId; title: TextKey; event: TextKey; Art: Drawing };

type Section = { title: TextKey; offers: Offer[] };

const hub = 'components:healthHomeOQ';

/** The offers of the programme in Brazil, by subject. */
const inBrazil: Section[] = [
  {
    title: `${hub}.financialHealth`,
    offers: [
      {
        partner: partners.lifeInsurance,
        title: `${hub}.data.lifeInsurance`,
        event: 'tags:healthHome.lifeInsurancePartner',
        Art: LifeInsurance,
      },
      {
        partner: partners.finances,
        title: `${hub}.financialWellBeing`,
        event: 'tags:healthHome.financialPartner',
        Art: FinancialHelp,
      },
    ],
  },
  {
    title: `${hub}.bodyAndMind`,
    offers: [
      {
        partner: partners.yoga,
        title: `${hub}.yogaAndMeditation`,
        event: 'tags:healthHome.yogaAndMeditationPartner',
        Art: Platform.OS === 'ios' ? OnlineClass : YogaClass,
      },
      {
        partner: partners.academy,
        title: `${hub}.data.academy`,
        event: 'tags:healthHome.digitalAcademyPartner',
        Art: DigitalAcademy,
      },
      {
        partner: partners.sleep,
        title: `${hub}.sleepGuide`,
        event: 'tags:healthHome.noctaliPartner',
        Art: GoodNight,
      },
    ],
  },
  {
    title: `${hub}.development`,
    offers: [
      {
        partner: partners.motherhood,
        title: `${hub}.maternalSupport`,
        event: 'tags:healthHome.maternalSupportPartner',
        Art: MotherAndChild,
      },
      {
        partner: partners.communication,
        title: `${hub}.nonviolentCommunication`,
        event: 'tags:healthHome.nonViolentCommunicationPartner',
        Art: GoodTalk,
      },
    ],
  },
  {
    title: `${hub}.juridicalSupport`,
    offers: [
      {
        partner: partners.lawyer,
        title: `${hub}.lawyer`,
        event: 'tags:healthHome.lawyerPartner',
        Art: LegalHelp,
      },
    ],
  },
];

const abroad: Section[] = [
  {
    title: `${hub}.bodyAndMind`,
    offers: [
      {
        partner: partners.meditation,
        title: `${hub}.meditationLatam`,
        event: 'tags:healthHome.yogaPartner',
        Art: GuidedMeditation,
      },
    ],
  },
];

export const sectionsFor = (isAbroad: boolean) => (isAbroad ? abroad : inBrazil);

const all = [...inBrazil, ...abroad].flatMap(({ offers }) => offers);

/** The drawing on the card of a partner. */
export const artOf = (partner: number) =>
  all.find((offer) => offer.partner === (partner === partners.academyWithTerms ? partners.academy : partner))
    ?.Art;
