import type { TextKey } from '@/core/i18n';
import { type PartnerId, partners } from '../parts/partners';

type PartnerSheet = {
  /** The main button's title. */
  button: 'continue' | 'generateCode' | 'seeContent';
  events: { close?: TextKey; open: TextKey; notNow: TextKey };
  /** Sends the events to the engagement service only, not to analytics. */
  isForEngagementOnly?: boolean;
};

const tags = 'tags:redirectModal';

/** The button and the events on the sheet of each partner. */
export const partnerSheets: Partial<Record<PartnerId, PartnerSheet>> = {
  [partners.finances]: {
    button: 'seeContent',
    events: {
      close: `${tags}.closeModalFinancial`,
      open: `${tags}.goToContentFinancial`,
      notNow: `${tags}.notNowFinancial`,
    },
  },
  [partners.yoga]: {
    button: 'continue',
    events: {
      close: `${tags}.closeModalyogaAndMeditation`,
      open: `${tags}.goToContentyogaAndMeditation`,
      notNow: `${tags}.notNowYogaAndMeditation`,
    },
  },
  [partners.sleep]: {
    button: 'generateCode',
    events: {
      close: `${tags}.closeModalNoctali`,
      open: `${tags}.goToContentNoctali`,
      notNow: `${tags}.notNowNoctali`,
    },
  },
  [partners.motherhood]: {
    button: 'seeContent',
    events: {
      close: `${tags}.closeModalMaternaSupport`,
      open: `${tags}.goToContentMaternalSupport`,
      notNow: `${tags}.notNowMaternalSupport`,
    },
  },
  [partners.lawyer]: {
    button: 'continue',
    events: {
      close: `${tags}.closeModalLawyer`,
      open: `${tags}.goToContentLawyer`,
      notNow: `${tags}.notNowLawyer`,
    },
  },
  [partners.academy]: {
    button: 'continue',
    events: {
      close: `${tags}.closeModalDigitalAcademy`,
      open: `${tags}.goToContent`,
      notNow: `${tags}.notNowDigitalAcademy`,
    },
  },
  [partners.lifeInsurance]: {
    button: 'continue',
    events: {
      close: `${tags}.closeModalLifeInsurance`,
      open: `${tags}.goToContentLifeInsurance`,
      notNow: `${tags}.notNowLifeInsurance`,
    },
  },
  [partners.meditation]: {
    button: 'continue',
    events: { open: `${tags}.goToContent`, notNow: `${tags}.notNowYoga` },
    isForEngagementOnly: true,
  },
};
