export type AlertButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};

export type AlertRecord = {
  title: string;
  message?: string;
  /** Without any, a single "Ok" closes the alert. */
  buttons?: AlertButton[];
};

/** Shows a message over whatever is open. Alerts that come while one is open wait for their turn. */
export type ShowAlert = (alert: AlertRecord) => void;

/** The alert that the app has to draw by itself; always none where the system draws it. */
export type UseOwnAlert = () => { alert: AlertRecord; close: () => void } | undefined;
