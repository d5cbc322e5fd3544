import { PermissionPrompt, type PermissionPromptProps } from './PermissionPrompt';
import { ScheduledNotice, type ScheduledNoticeProps } from './ScheduledNotice';

type Props =
  | ({ atendimentoIniciadoStatus: true } & ScheduledNoticeProps)
  | ({ atendimentoIniciadoStatus?: false } & PermissionPromptProps);

/** A sheet from below: the consultation is about to start, or the app asks to ring over other apps. */
export const SlideNotificationModal = (props: Props) =>
  props.atendimentoIniciadoStatus ? <ScheduledNotice {...props} /> : <PermissionPrompt {...props} />;
