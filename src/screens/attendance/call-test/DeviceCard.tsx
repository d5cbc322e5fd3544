import { Switch } from 'kairu-app-components';
import { useTranslation } from 'react-i18next';
import { Icon } from '@/assets/kit/Icon';
import { Loader } from '@/components/loader/Loader';
import { useColors } from '@/core/theme';
import { CheckCard } from './CheckCard';
import type { DeviceStatus } from './deviceStatuses';

type Props = {
  device: 'camera' | 'microphone';
  /** Undefined until the patient has answered the permission requests. */
  status?: DeviceStatus;
  isOn: boolean;
  onChange: () => void;
};

/** Shows the state of the camera or the microphone, and switches it on or off for the call. */
export function DeviceCard({ device, status, isOn, onChange }: Props) {
  const { t } = useTranslation();
  const colors = useColors();
  const title = t(`home:chooseAttendance.callTest.${device}`);
  if (!status) {
    return <CheckCard icon={device} tone="neutral" title={title} end={<Loader loading outline />} />;
  }
  return (
    <CheckCard
      icon={status === 'active' ? device : `${device}Off`}
      tone={status === 'blocked' ? 'danger' : 'success'}
      title={title}
      status={t(`home:chooseAttendance.callTest.${status}`)}
      end={
        status === 'blocked' ? (
          <Icon name="closeCircle" color={colors.danger[300]} />
        ) : (
          <Switch
            label={title}
            value={isOn}
            onValueChange={onChange}
            onColor={colors.primary[300]}
            offColor={colors.neutral[200]}
          />
        )
      }
    />
  );
}
