import { record } from './log';
import type { Telemetry } from './types';

/** In browsers, no data leaves the page. */
export const { analytics, crashes, engagement, tours }: Telemetry = {
  analytics: {
    logScreenView: (screen) => record('analytics.logScreenView', screen),
    logEvent: (name, attributes) => record('analytics.logEvent', name, attributes),
    setUser: (patientId) => record('analytics.setUser', patientId),
  },
  crashes: {
    setAttribute: (name, value) => record('crashes.setAttribute', name, value),
    record: (error, context) => record('crashes.record', error, context),
  },
  engagement: {
    setEnabled: (isEnabled) => record('engagement.setEnabled', isEnabled),
    setUser: (patientId) => record('engagement.setUser', patientId),
    subscribeToPush: () => record('engagement.subscribeToPush'),
    logEvent: (name, attributes) => record('engagement.logEvent', name, attributes),
  },
  tours: {
    setUp: () => record('tours.setUp'),
    declareAnonymous: () => record('tours.declareAnonymous'),
    identify: (patientId, attributes) => record('tours.identify', patientId, attributes),
    showScreen: (name) => record('tours.showScreen', name),
    didHandleURL: async () => false,
  },
};
