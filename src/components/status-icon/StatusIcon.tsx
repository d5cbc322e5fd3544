import type { ColorValue } from 'react-native';
import { Icon, type IconName } from '@/assets/kit/Icon';

export const alertStatusEnum = { SUCCESS: 'success', DANGER: 'danger', WARNING: 'warning' } as const;

export type AlertStatus = (typeof alertStatusEnum)[keyof typeof alertStatusEnum];

const signs: Record<AlertStatus, IconName> = {
  success: 'checkCircle',
  danger: 'closeCircle',
  warning: 'alert',
};

type Props = { status: AlertStatus; color: ColorValue; size?: number };

/** The icon of a success, a failure or a warning. */
export const StatusIcon = ({ status, color, size = 26 }: Props) => (
  <Icon name={signs[status]} color={color} size={size} />
);
