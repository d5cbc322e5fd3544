type Attributes = Record<string, string>;

/** What the app tells about its use. Nothing here fails towards the caller, and nobody has to wait. */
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

  /** Does nothing in an app without a key for it. */
  engagement: {
    /** While it is off, the service drops what it is told. */
    setEnabled(isEnabled: boolean): Promise<void>;
    setUser(patientId: string): Promise<void>;
    subscribeToPush(): Promise<void>;
    logEvent(name: string, attributes: Attributes): Promise<void>;
  };

  /** Does nothing until it is set up; calls made meanwhile wait for that. */
  tours: {
    setUp(accountId: string, applicationId: string): Promise<void>;
    declareAnonymous(): Promise<void>;
    identify(patientId: string, attributes: Attributes): Promise<void>;
    showScreen(name: string): Promise<void>;
    /** Whether the link was one of the tours' own. */
    didHandleURL(link: string): Promise<boolean>;
  };
};
