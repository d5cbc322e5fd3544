import { pageSettings } from './settings';

export type Brand = 'velmora' | 'orquilo' | 'sanlo';

// The bundler only replaces names that are written out, so a loop cannot build this list.
const compiled = {
  EXPO_PUBLIC_ACTIVATION_TERMS_URL: process.env.EXPO_PUBLIC_ACTIVATION_TERMS_URL,
  EXPO_PUBLIC_API_ROOT: process.env.EXPO_PUBLIC_API_ROOT,
  EXPO_PUBLIC_BOLIRA_CLINIC: process.env.EXPO_PUBLIC_BOLIRA_CLINIC,
  EXPO_PUBLIC_BRAND: process.env.EXPO_PUBLIC_BRAND,
  EXPO_PUBLIC_CHAT_PUBLISH_KEY: process.env.EXPO_PUBLIC_CHAT_PUBLISH_KEY,
  EXPO_PUBLIC_CHAT_SUBSCRIBE_KEY: process.env.EXPO_PUBLIC_CHAT_SUBSCRIBE_KEY,
  EXPO_PUBLIC_DATA_PROTECTION_LAW_URL: process.env.EXPO_PUBLIC_DATA_PROTECTION_LAW_URL,
  EXPO_PUBLIC_END_OF_SERVICE_EXEMPT_EMAIL: process.env.EXPO_PUBLIC_END_OF_SERVICE_EXEMPT_EMAIL,
  EXPO_PUBLIC_ENGAGEMENT_ENDPOINT: process.env.EXPO_PUBLIC_ENGAGEMENT_ENDPOINT,
  EXPO_PUBLIC_ENGAGEMENT_KEY: process.env.EXPO_PUBLIC_ENGAGEMENT_KEY,
  EXPO_PUBLIC_FACEBOOK_URL: process.env.EXPO_PUBLIC_FACEBOOK_URL,
  EXPO_PUBLIC_FIREBASE_API_KEY: process.env.EXPO_PUBLIC_FIREBASE_API_KEY,
  EXPO_PUBLIC_FIREBASE_APP_ID: process.env.EXPO_PUBLIC_FIREBASE_APP_ID,
  EXPO_PUBLIC_FIREBASE_AUTH_DOMAIN: process.env.EXPO_PUBLIC_FIREBASE_AUTH_DOMAIN,
  EXPO_PUBLIC_FIREBASE_FALLBACK_API_KEY: process.env.EXPO_PUBLIC_FIREBASE_FALLBACK_API_KEY,
  EXPO_PUBLIC_FIREBASE_MEASUREMENT_ID: process.env.EXPO_PUBLIC_FIREBASE_MEASUREMENT_ID,
  EXPO_PUBLIC_FIREBASE_PROJECT_ID: process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID,
  EXPO_PUBLIC_FIREBASE_SENDER_ID: process.env.EXPO_PUBLIC_FIREBASE_SENDER_ID,
  EXPO_PUBLIC_FIREBASE_STORAGE_BUCKET: process.env.EXPO_PUBLIC_FIREBASE_STORAGE_BUCKET,
  EXPO_PUBLIC_HELP_CENTRE_URL: process.env.EXPO_PUBLIC_HELP_CENTRE_URL,
  EXPO_PUBLIC_LINK_HOSTS: process.env.EXPO_PUBLIC_LINK_HOSTS,
  EXPO_PUBLIC_LOCAL_PLATFORM: process.env.EXPO_PUBLIC_LOCAL_PLATFORM,
  EXPO_PUBLIC_MESSENGER: process.env.EXPO_PUBLIC_MESSENGER,
  EXPO_PUBLIC_MESSENGER_ABROAD: process.env.EXPO_PUBLIC_MESSENGER_ABROAD,
  EXPO_PUBLIC_MESSENGER_IN_BRAZIL: process.env.EXPO_PUBLIC_MESSENGER_IN_BRAZIL,
  EXPO_PUBLIC_MOTHERHOOD_COMMUNITY_URL: process.env.EXPO_PUBLIC_MOTHERHOOD_COMMUNITY_URL,
  EXPO_PUBLIC_PING_URL: process.env.EXPO_PUBLIC_PING_URL,
  EXPO_PUBLIC_PLUS_ACADEMY_TERMS_URL: process.env.EXPO_PUBLIC_PLUS_ACADEMY_TERMS_URL,
  EXPO_PUBLIC_PLUS_BACK_TO_WORK_URL: process.env.EXPO_PUBLIC_PLUS_BACK_TO_WORK_URL,
  EXPO_PUBLIC_PLUS_BECOMING_MOTHER_URL: process.env.EXPO_PUBLIC_PLUS_BECOMING_MOTHER_URL,
  EXPO_PUBLIC_PLUS_BURNOUT_URL: process.env.EXPO_PUBLIC_PLUS_BURNOUT_URL,
  EXPO_PUBLIC_PLUS_COMMUNICATION_BOOK_URL: process.env.EXPO_PUBLIC_PLUS_COMMUNICATION_BOOK_URL,
  EXPO_PUBLIC_PLUS_DEVELOPMENT_PLAN_URL: process.env.EXPO_PUBLIC_PLUS_DEVELOPMENT_PLAN_URL,
  EXPO_PUBLIC_PLUS_EMPLOYER_NUMBER: process.env.EXPO_PUBLIC_PLUS_EMPLOYER_NUMBER,
  EXPO_PUBLIC_PLUS_LEGAL_PARTNER_MESSENGER: process.env.EXPO_PUBLIC_PLUS_LEGAL_PARTNER_MESSENGER,
  EXPO_PUBLIC_PLUS_LEGAL_PARTNER_NUMBER: process.env.EXPO_PUBLIC_PLUS_LEGAL_PARTNER_NUMBER,
  EXPO_PUBLIC_PLUS_LIFE_INSURANCE_URL: process.env.EXPO_PUBLIC_PLUS_LIFE_INSURANCE_URL,
  EXPO_PUBLIC_PLUS_TELLING_WORK_PODCAST_URL: process.env.EXPO_PUBLIC_PLUS_TELLING_WORK_PODCAST_URL,
  EXPO_PUBLIC_PLUS_TELLING_WORK_URL: process.env.EXPO_PUBLIC_PLUS_TELLING_WORK_URL,
  EXPO_PUBLIC_POSTAL_CODE_URL: process.env.EXPO_PUBLIC_POSTAL_CODE_URL,
  EXPO_PUBLIC_PRIVACY_POLICY_URL: process.env.EXPO_PUBLIC_PRIVACY_POLICY_URL,
  EXPO_PUBLIC_REALTIME_AUTH_URL: process.env.EXPO_PUBLIC_REALTIME_AUTH_URL,
  EXPO_PUBLIC_REALTIME_EMAIL: process.env.EXPO_PUBLIC_REALTIME_EMAIL,
  EXPO_PUBLIC_REALTIME_PASSWORD: process.env.EXPO_PUBLIC_REALTIME_PASSWORD,
  EXPO_PUBLIC_REALTIME_URL: process.env.EXPO_PUBLIC_REALTIME_URL,
  EXPO_PUBLIC_RECAPTCHA_PAGE_URL: process.env.EXPO_PUBLIC_RECAPTCHA_PAGE_URL,
  EXPO_PUBLIC_RECAPTCHA_SITE_KEY: process.env.EXPO_PUBLIC_RECAPTCHA_SITE_KEY,
  EXPO_PUBLIC_RECAPTCHA_URL: process.env.EXPO_PUBLIC_RECAPTCHA_URL,
  EXPO_PUBLIC_REFERRAL_URL: process.env.EXPO_PUBLIC_REFERRAL_URL,
  EXPO_PUBLIC_ROOM_HOSTS: process.env.EXPO_PUBLIC_ROOM_HOSTS,
  EXPO_PUBLIC_SIGN_UP_PRIVACY_URL: process.env.EXPO_PUBLIC_SIGN_UP_PRIVACY_URL,
  EXPO_PUBLIC_SPEED_TEST_URL: process.env.EXPO_PUBLIC_SPEED_TEST_URL,
  EXPO_PUBLIC_STORE_ID_ANDROID: process.env.EXPO_PUBLIC_STORE_ID_ANDROID,
  EXPO_PUBLIC_STORE_ID_IOS: process.env.EXPO_PUBLIC_STORE_ID_IOS,
  EXPO_PUBLIC_STORE_URL_ANDROID: process.env.EXPO_PUBLIC_STORE_URL_ANDROID,
  EXPO_PUBLIC_STORE_URL_IOS: process.env.EXPO_PUBLIC_STORE_URL_IOS,
  EXPO_PUBLIC_SUPPORT_BOT_STATUS_URL: process.env.EXPO_PUBLIC_SUPPORT_BOT_STATUS_URL,
  EXPO_PUBLIC_SUPPORT_CHAT_KEY: process.env.EXPO_PUBLIC_SUPPORT_CHAT_KEY,
  EXPO_PUBLIC_SUPPORT_CHAT_URL: process.env.EXPO_PUBLIC_SUPPORT_CHAT_URL,
  EXPO_PUBLIC_SUPPORT_PRIORITY_CLINICS: process.env.EXPO_PUBLIC_SUPPORT_PRIORITY_CLINICS,
  EXPO_PUBLIC_TERMS_OF_USE_URL: process.env.EXPO_PUBLIC_TERMS_OF_USE_URL,
  EXPO_PUBLIC_TOURS_ACCOUNT_ID: process.env.EXPO_PUBLIC_TOURS_ACCOUNT_ID,
  EXPO_PUBLIC_TOURS_APPLICATION_ID: process.env.EXPO_PUBLIC_TOURS_APPLICATION_ID,
  EXPO_PUBLIC_UBREL_IMMEDIATE_CLINIC: process.env.EXPO_PUBLIC_UBREL_IMMEDIATE_CLINIC,
  EXPO_PUBLIC_UBREL_SCHEDULED_CLINIC: process.env.EXPO_PUBLIC_UBREL_SCHEDULED_CLINIC,
  EXPO_PUBLIC_VIDEO_KEY: process.env.EXPO_PUBLIC_VIDEO_KEY,
  EXPO_PUBLIC_VIDEO_URL: process.env.EXPO_PUBLIC_VIDEO_URL,
  EXPO_PUBLIC_WEB_APP_URL: process.env.EXPO_PUBLIC_WEB_APP_URL,
  EXPO_PUBLIC_WEB_OFFICE_URL: process.env.EXPO_PUBLIC_WEB_OFFICE_URL,
  EXPO_PUBLIC_WHATSAPP_URL: process.env.EXPO_PUBLIC_WHATSAPP_URL,
  EXPO_PUBLIC_ZELMI_CLINIC: process.env.EXPO_PUBLIC_ZELMI_CLINIC,
};

const setting = (name: keyof typeof compiled, otherwise = ''): string =>
  (pageSettings[name] ?? compiled[name]) || otherwise;

const listIn = (name: keyof typeof compiled, otherwise?: string) =>
  setting(name, otherwise)
    .split(',')
    .map((part) => part.trim())
    .filter(Boolean);

const brands: readonly string[] = ['velmora', 'orquilo', 'sanlo'] satisfies Brand[];
const isBrand = (name: string): name is Brand => brands.includes(name);
const brandName = setting('EXPO_PUBLIC_BRAND');
const brand: Brand = isBrand(brandName) ? brandName : 'velmora';

const apiRoot = setting('EXPO_PUBLIC_API_ROOT');

/** The addresses and keys of all services, and other settings of the build. They never change while the app runs. */
export const environment = {
  brand,

  apiRoot,
  patientApi: `${apiRoot}/integration/app-paciente`,

  /** The options of the realtime database's client. */
  firebase: {
    apiKey: setting('EXPO_PUBLIC_FIREBASE_API_KEY', setting('EXPO_PUBLIC_FIREBASE_FALLBACK_API_KEY')),
    authDomain: setting('EXPO_PUBLIC_FIREBASE_AUTH_DOMAIN'),
    databaseURL: setting('EXPO_PUBLIC_REALTIME_URL'),
    projectId: setting('EXPO_PUBLIC_FIREBASE_PROJECT_ID'),
    storageBucket: setting('EXPO_PUBLIC_FIREBASE_STORAGE_BUCKET'),
    messagingSenderId: setting('EXPO_PUBLIC_FIREBASE_SENDER_ID'),
    appId: setting('EXPO_PUBLIC_FIREBASE_APP_ID'),
    measurementId: setting('EXPO_PUBLIC_FIREBASE_MEASUREMENT_ID'),
  },
  realtimeEmail: setting('EXPO_PUBLIC_REALTIME_EMAIL'),
  realtimePassword: setting('EXPO_PUBLIC_REALTIME_PASSWORD'),
  /** Set only for a local database, which has its own sign-in. */
  realtimeAuthUrl: setting('EXPO_PUBLIC_REALTIME_AUTH_URL'),

  videoApi: `${setting('EXPO_PUBLIC_VIDEO_URL')}/api/integration/vonage`,
  videoKey: setting('EXPO_PUBLIC_VIDEO_KEY'),

  supportChatKey: setting('EXPO_PUBLIC_SUPPORT_CHAT_KEY'),
  supportChatUrl: setting('EXPO_PUBLIC_SUPPORT_CHAT_URL'),
  /** The status of the bot that answers first in the support chat. */
  supportBotStatusUrl: setting('EXPO_PUBLIC_SUPPORT_BOT_STATUS_URL'),
  /** Patients of these clinics are answered first. */
  supportPriorityClinics: listIn(
    'EXPO_PUBLIC_SUPPORT_PRIORITY_CLINICS',
    '1062,1458,1586,1434,420,4173,3873,6439',
  ),
  helpCentreUrl: setting('EXPO_PUBLIC_HELP_CENTRE_URL'),

  /** The support's numbers in the messenger, with "+" and the country code. The last two are for "orquilo". */
  messenger: setting('EXPO_PUBLIC_MESSENGER'),
  messengerInBrazil: setting('EXPO_PUBLIC_MESSENGER_IN_BRAZIL'),
  messengerAbroad: setting('EXPO_PUBLIC_MESSENGER_ABROAD'),

  /** For the connection test before a call: a picture of 80 megabits, and a page that answers at once. */
  speedTestUrl: setting('EXPO_PUBLIC_SPEED_TEST_URL'),
  pingUrl: setting('EXPO_PUBLIC_PING_URL'),

  /** Whether signing in requires a reCAPTCHA token. */
  hasRecaptcha: brand === 'sanlo',
  recaptchaSiteKey: setting('EXPO_PUBLIC_RECAPTCHA_SITE_KEY'),
  /** The service that provides the script of the challenge. */
  recaptchaUrl: setting('EXPO_PUBLIC_RECAPTCHA_URL', 'https://www.google.com'),
  /** The page that runs the challenge in browsers, on an origin of its own. */
  recaptchaPageUrl: setting('EXPO_PUBLIC_RECAPTCHA_PAGE_URL'),
  /** The patient's web app, with a "/" at the end. The reCAPTCHA site key is registered for this address. */
  webAppUrl: setting('EXPO_PUBLIC_WEB_APP_URL'),
  webOfficeUrl: setting('EXPO_PUBLIC_WEB_OFFICE_URL'),
  /** The only patient of "orquilo" who does not see that the service has ended. */
  endOfServiceExemptEmail: setting('EXPO_PUBLIC_END_OF_SERVICE_EXEMPT_EMAIL'),

  /** The public service that finds the address for a postal code. */
  postalCodeUrl: setting('EXPO_PUBLIC_POSTAL_CODE_URL'),

  chatSubscribeKey: setting('EXPO_PUBLIC_CHAT_SUBSCRIBE_KEY'),
  chatPublishKey: setting('EXPO_PUBLIC_CHAT_PUBLISH_KEY'),

  /** The service that sends a clinic's messages to its patients. Off if the key is empty. */
  engagementKey: setting('EXPO_PUBLIC_ENGAGEMENT_KEY'),
  engagementEndpoint: setting('EXPO_PUBLIC_ENGAGEMENT_ENDPOINT'),

  toursAccountId: setting('EXPO_PUBLIC_TOURS_ACCOUNT_ID'),
  toursApplicationId: setting('EXPO_PUBLIC_TOURS_APPLICATION_ID'),

  termsOfUseUrl: setting('EXPO_PUBLIC_TERMS_OF_USE_URL'),
  privacyPolicyUrl: setting('EXPO_PUBLIC_PRIVACY_POLICY_URL'),
  /** The privacy policy for new accounts, the same for all brands. */
  signUpPrivacyUrl: setting('EXPO_PUBLIC_SIGN_UP_PRIVACY_URL'),
  /** The Brazilian data protection law. */
  dataProtectionLawUrl: setting('EXPO_PUBLIC_DATA_PROTECTION_LAW_URL'),

  /** A PDF for patients of clinics that have no terms of their own. */
  activationTermsUrl: setting('EXPO_PUBLIC_ACTIVATION_TERMS_URL'),

  /** The app that patients are asked to review in the store: an application id, and a number. */
  storeIdAndroid: setting('EXPO_PUBLIC_STORE_ID_ANDROID'),
  storeIdIos: setting('EXPO_PUBLIC_STORE_ID_IOS'),
  /** The pages of the two stores. The Android address needs the application id at its end. */
  storeUrlAndroid: setting('EXPO_PUBLIC_STORE_URL_ANDROID'),
  storeUrlIos: setting('EXPO_PUBLIC_STORE_URL_IOS'),

  /** The site where patients refer friends, and the services for sharing it. */
  referralUrl: setting('EXPO_PUBLIC_REFERRAL_URL'),
  facebookUrl: setting('EXPO_PUBLIC_FACEBOOK_URL'),
  whatsappUrl: setting('EXPO_PUBLIC_WHATSAPP_URL'),

  /** The partners of the well-being programme. Companies are identified by their registry numbers. */
  plus: {
    employerNumber: setting('EXPO_PUBLIC_PLUS_EMPLOYER_NUMBER'),
    legalPartnerNumber: setting('EXPO_PUBLIC_PLUS_LEGAL_PARTNER_NUMBER'),
    legalPartnerMessenger: setting('EXPO_PUBLIC_PLUS_LEGAL_PARTNER_MESSENGER'),
    lifeInsuranceUrl: setting('EXPO_PUBLIC_PLUS_LIFE_INSURANCE_URL'),
    academyTermsUrl: setting('EXPO_PUBLIC_PLUS_ACADEMY_TERMS_URL'),
  },
  /** Videos, a podcast and a book (PDF) of the well-being programme. */
  velmoraPlustLinks: {
    modalNonCommunicationViolencePdf: setting('EXPO_PUBLIC_PLUS_COMMUNICATION_BOOK_URL'),
    maternalSupportWillBeMotherVideo: setting('EXPO_PUBLIC_PLUS_BECOMING_MOTHER_URL'),
    maternalSupportHowTellVideo: setting('EXPO_PUBLIC_PLUS_TELLING_WORK_URL'),
    maternalSupportHiredPregnantPodcast: setting('EXPO_PUBLIC_PLUS_TELLING_WORK_PODCAST_URL'),
    maternalSupportReadaptationVideo: setting('EXPO_PUBLIC_PLUS_BACK_TO_WORK_URL'),
    maternalSupportGreatMotherVideo: setting('EXPO_PUBLIC_PLUS_BURNOUT_URL'),
    maternalSupportComeWithVideo: setting('EXPO_PUBLIC_PLUS_DEVELOPMENT_PLAN_URL'),
  },

  /** A community of working mothers. */
  motherhoodCommunityUrl: setting('EXPO_PUBLIC_MOTHERHOOD_COMMUNITY_URL'),

  /** Hosts whose links open in the app. */
  linkHosts: listIn('EXPO_PUBLIC_LINK_HOSTS'),
  /** Hosts of the web pages that some clinics use for video calls. These pages may use camera and microphone. */
  roomHosts: listIn('EXPO_PUBLIC_ROOM_HOSTS'),

  /** Address of the local platform. Empty on the real platform. */
  localPlatform: setting('EXPO_PUBLIC_LOCAL_PLATFORM'),

  /** Clinics whose patients see some screens differently. These ids are texts, those in records are numbers. */
  ubrelImmediateClinic: setting('EXPO_PUBLIC_UBREL_IMMEDIATE_CLINIC', '8678'),
  ubrelScheduledClinic: setting('EXPO_PUBLIC_UBREL_SCHEDULED_CLINIC', '8440'),
  zelmiClinic: setting('EXPO_PUBLIC_ZELMI_CLINIC', '7834'),
  boliraClinic: setting('EXPO_PUBLIC_BOLIRA_CLINIC', '273'),
} as const;
