type Attributes = Record<string, string>;

/** Reports about the use of the app. These functions never fail, and no caller has to wait for them. */
export type Telemetry = {
  analytics: {
    logScreenView(screen: string | undefined): Promise<void>;
    logEvent(name: string, attributes: Attributes): Promise<void>;
    setUser(patientId: string): Promise<void>;
  };

  crashes: {
    setAttribute(name: string, value: string): Promise<void>;
    /** `context` is the name under which the failure is listed. */
    record(error: unknown, context?: string): Promise<void>;
  };

  /** Does nothing in a build without a key for the service. */
  engagement: {
    /** While the service is disabled, it drops all reports. */
    setEnabled(isEnabled: boolean): Promise<void>;
    setUser(patientId: string): Promise<void>;
    subscribeToPush(): Promise<void>;
    logEvent(name: string, attributes: Attributes): Promise<void>;
  };

  /** Does nothing before `setUp`. Calls during the setup wait until it has finished. */
  tours: {
    setUp(accountId: string, applicationId: string): Promise<void>;
    declareAnonymous(): Promise<void>;
    identify(patientId: string, attributes: Attributes): Promise<void>;
    showScreen(name: string): Promise<void>;
    /** Whether the link belonged to a product tour. */
    didHandleURL(link: string): Promise<boolean>;
  };
};
