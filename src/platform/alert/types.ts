export type AlertButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};

export type AlertRecord = {
  title: string;
  message?: string;
  /** Defaults to a single button "Ok". */
  buttons?: AlertButton[];
};

/** Shows an alert above everything else. While one is open, further alerts wait. */
export type ShowAlert = (alert: AlertRecord) => void;

/** The alert that the app has to render itself. Always undefined if the system shows the alerts. */
export type UseAppAlert = () => { alert: AlertRecord; close: () => void } | undefined;
