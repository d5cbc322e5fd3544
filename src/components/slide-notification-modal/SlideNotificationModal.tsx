import { PermissionPrompt, type PermissionPromptProps } from './PermissionPrompt';
import { ScheduledNotice, type ScheduledNoticeProps } from './ScheduledNotice';

type Props =
  | ({ atendimentoIniciadoStatus: true } & ScheduledNoticeProps)
  | ({ atendimentoIniciadoStatus?: false } & PermissionPromptProps);

/** A sheet that announces a consultation, or asks for the permission to ring over other apps. */
export const SlideNotificationModal = (props: Props) =>
  props.atendimentoIniciadoStatus ? <ScheduledNotice {...props} /> : <PermissionPrompt {...props} />;
