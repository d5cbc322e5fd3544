import { t } from '@/core/i18n';
import type { portuguese } from '@/locales/pt-BR';

/** The ids of the partners in the well-being programme. They are also route parameters. */
export const partners = {
  none: 0,
  finances: 1,
  yoga: 2,
  sleep: 4,
  motherhood: 5,
  communication: 6,
  planDone: 7,
  lawyer: 8,
  academy: 10,
  /** The academy, once the patient has accepted its terms. */
  academyWithTerms: 11,
  lifeInsurance: 12,
  /** For "orquilo" outside Brazil. */
  meditation: 13,
} as const;

export type PartnerId = (typeof partners)[keyof typeof partners];

type PartnerTexts = { title: string; text?: string; mainText: string; index: PartnerId };

type DataKey = keyof (typeof portuguese)['components']['healthHomeOQ']['data'];

const data = (key: DataKey) => t(`components:healthHomeOQ.data.${key}`);
const joined = (first: DataKey, second: DataKey) => `${data(first)} \n\n${data(second)}`;

/** The texts on the sheet of each partner. They are translated only once, when the app loads this file. */
export const PartnersData: PartnerTexts[] = [
  { index: partners.none, title: '', text: '', mainText: '' },
  {
    index: partners.finances,
    title: data('financialWellBeing'),
    text: data('consultancy'),
    mainText: data('achieveYourFinancial'),
  },
  {
    index: partners.yoga,
    title: data('yogaAndMeditation'),
    text: data('classes'),
    mainText: `${joined('yogaOnline', 'redirectMessage')}\n`,
  },
  {
    index: partners.sleep,
    title: data('sleepGuide'),
    text: data('program'),
    mainText: `${data('whantProgram')} ${data('generateCode')} ${data('partnersInstructions')}`,
  },
  {
    index: partners.motherhood,
    title: data('maternalSupport'),
    text: data('serie'),
    mainText: data('knowMotherSupport'),
  },
  {
    index: partners.communication,
    title: data('nonviolentCommunication'),
    mainText: data('developTechnics'),
  },
  { index: partners.planDone, title: data('maternalSupport'), mainText: data('developmentPlanDone') },
  {
    index: partners.lawyer,
    title: data('layer'),
    text: data('support'),
    mainText: joined('speakWith', 'redirectToWhats'),
  },
  {
    index: partners.academy,
    title: data('academy'),
    text: data('classes'),
    mainText: `${joined('idealTraining', 'redirectToPartner')}\n`,
  },
  {
    index: partners.academyWithTerms,
    title: t('auth:termsOfUse.termsOfUse'),
    mainText: t('auth:termsOfUse.readAceptText'),
  },
  {
    index: partners.lifeInsurance,
    title: data('lifeInsurance'),
    mainText: `${joined('mainTextDulvar', 'secondTextDulvar')}\n`,
  },
  {
    index: partners.meditation,
    title: data('meditationLatam'),
    text: data('audioGuide'),
    mainText: joined('watchClassesLatam', 'redirectToPartner'),
  },
];

export const textsOf = (id: PartnerId) => PartnersData.find(({ index }) => index === id);
