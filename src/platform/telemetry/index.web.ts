import { keep } from './log';
import type { Telemetry } from './types';

/** In browsers, no data leaves the page. */
export const { analytics, crashes, engagement, tours }: Telemetry = {
  analytics: {
    logScreenView: (screen) => keep('analytics.logScreenView', screen),
    logEvent: (name, attributes) => keep('analytics.logEvent', name, attributes),
    setUser: (patientId) => keep('analytics.setUser', patientId),
  },
  crashes: {
    setAttribute: (name, value) => keep('crashes.setAttribute', name, value),
    record: (error, context) => keep('crashes.record', error, context),
  },
  engagement: {
    setEnabled: (isEnabled) => keep('engagement.setEnabled', isEnabled),
    setUser: (patientId) => keep('engagement.setUser', patientId),
    subscribeToPush: () => keep('engagement.subscribeToPush'),
    logEvent: (name, attributes) => keep('engagement.logEvent', name, attributes),
  },
  tours: {
    setUp: () => keep('tours.setUp'),
    declareAnonymous: () => keep('tours.declareAnonymous'),
    identify: (patientId, attributes) => keep('tours.identify', patientId, attributes),
    showScreen: (name) => keep('tours.showScreen', name),
    didHandleURL: async () => false,
  },
};
