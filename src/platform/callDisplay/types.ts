/** The system's own screen for incoming calls. Only iOS has one that an app may use. */
export type CallDisplay = {
  isBusy(): Promise<boolean>;
  showIncomingCall(callerName: string): Promise<void>;
  /** Changes the text of a shown call. */
  update(id: string, text: string): void;
  endAllCalls(): void;
  watchCalls(on: { shown(id: string): void; answered(id: string): void }): Promise<void>;
};
