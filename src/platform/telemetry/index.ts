import { Platform } from 'react-native';
import { environment } from '@/core/environment';
import type { Telemetry } from './types';

type Module<Name extends keyof Services> = () => Promise<Services[Name]>;
type Services = {
  analytics: typeof import('@react-native-firebase/analytics');
  crashes: typeof import('@react-native-firebase/crashlytics');
  engagement: typeof import('@braze/react-native-sdk');
  tours: typeof import('@appcues/react-native');
};

const loadAnalytics: Module<'analytics'> = () => import('@react-native-firebase/analytics');
const loadCrashes: Module<'crashes'> = () => import('@react-native-firebase/crashlytics');
const loadEngagement: Module<'engagement'> = async () => {
  // The package's types declare separate exports, but all of them are in the default export.
  const module: unknown = await import('@braze/react-native-sdk');
  return (module as { default: Services['engagement'] }).default;
};

let startedTours: Promise<Services['tours']> | null = null;

/** Only logs a failure, and only in development, because telemetry must never break a screen. */
async function ignoreFailures(work: () => Promise<unknown>) {
  try {
    await work();
  } catch (error) {
    if (__DEV__) console.log('-|->', error);
  }
}

/**
 * Whether the service has been initialized. That happens only for patients of clinics that want it. For all others, it
 * must not even count who opens the app.
 */
let hasEngagementBegun = false;

const withEngagement = (work: (service: Services['engagement']) => unknown) =>
  ignoreFailures(async () => {
    if (environment.engagementKey) await work(await loadEngagement());
  });

/** The token of the phone's own push service. On iPhones it differs from the one that the platform's messages use. */
async function systemToken() {
  const { getAPNSToken, getMessaging, getToken } = await import('@react-native-firebase/messaging');
  return Platform.OS === 'ios' ? getAPNSToken(getMessaging()) : getToken(getMessaging());
}

export const { analytics, crashes, engagement, tours }: Telemetry = {
  analytics: {
    logScreenView: (screen) =>
      ignoreFailures(async () => {
        const { getAnalytics, logScreenView } = await loadAnalytics();
        await logScreenView(getAnalytics(), { screen_class: screen, screen_name: screen });
      }),
    logEvent: (name, attributes) =>
      ignoreFailures(async () => {
        const { getAnalytics, logEvent } = await loadAnalytics();
        await logEvent(getAnalytics(), name, attributes);
      }),
    setUser: (patientId) =>
      ignoreFailures(async () => {
        const { getAnalytics, setUserId } = await loadAnalytics();
        await setUserId(getAnalytics(), patientId);
      }),
  },

  crashes: {
    setAttribute: (name, value) =>
      ignoreFailures(async () => {
        const { getCrashlytics, setAttribute } = await loadCrashes();
        await setAttribute(getCrashlytics(), name, value);
      }),
    record: (error, context) =>
      ignoreFailures(async () => {
        const { getCrashlytics, recordError } = await loadCrashes();
        recordError(getCrashlytics(), error instanceof Error ? error : new Error(String(error)), context);
      }),
  },

  engagement: {
    setEnabled: (isEnabled) =>
      withEngagement((service) => {
        if (!isEnabled) return service.disableSDK();
        if (!hasEngagementBegun)
          service.initialize(environment.engagementKey, environment.engagementEndpoint);
        hasEngagementBegun = true;
        service.enableSDK();
      }),
    setUser: (patientId) => withEngagement((service) => service.changeUser(patientId)),
    subscribeToPush: () =>
      withEngagement(async (service) => {
        service.setPushNotificationSubscriptionType(service.NotificationSubscriptionTypes.SUBSCRIBED);
        const token = await systemToken();
        if (token) service.registerPushToken(token);
      }),
    logEvent: (name, attributes) => withEngagement((service) => service.logCustomEvent(name, attributes)),
  },

  tours: {
    setUp(accountId, applicationId) {
      if (!accountId || !applicationId) return Promise.resolve();
      startedTours = import('@appcues/react-native').then(async (service) => {
        await service.setup(accountId, applicationId);
        return service;
      });
      return ignoreFailures(() => startedTours ?? Promise.resolve());
    },
    declareAnonymous: () => ignoreFailures(async () => (await startedTours)?.anonymous()),
    identify: (patientId, attributes) =>
      ignoreFailures(async () => (await startedTours)?.identify(patientId, attributes)),
    showScreen: (name) => ignoreFailures(async () => (await startedTours)?.screen(name)),
    didHandleURL: async (link) => {
      try {
        return (await (await startedTours)?.didHandleURL(link)) ?? false;
      } catch {
        return false;
      }
    },
  },
};
