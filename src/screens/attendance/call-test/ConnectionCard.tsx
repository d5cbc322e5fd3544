import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Icon, type IconName } from '@/assets/kit/Icon';
import { Loader } from '@/components/loader/Loader';
import { Text } from '@/components/text/Text';
import { useColors } from '@/core/theme';
import { CheckCard, type Tone } from './CheckCard';
import type { ConnectionStatus } from './useConnectionTest';

type Props = {
  status: ConnectionStatus;
  /** In megabits per second. 0 if it was not measured. */
  speed: number;
  progress: number;
};

const looks: Record<ConnectionStatus, { icon: IconName; tone: Tone; end?: IconName }> = {
  good: { icon: 'wifi', tone: 'success', end: 'checkCircle' },
  instable: { icon: 'wifi', tone: 'warning', end: 'alert' },
  testing: { icon: 'wifi', tone: 'neutral' },
  noConnection: { icon: 'wifiOff', tone: 'danger', end: 'closeCircle' },
};

/** Shows whether the connection is good enough for a video call. */
export function ConnectionCard({ status, speed, progress }: Props) {
  const { t } = useTranslation();
  const colors = useColors();
  const { icon, tone, end } = looks[status];
  const isRated = status === 'good' || status === 'instable';
  const speedColor = status === 'good' ? colors.success[500] : colors.danger[500];

  let statusIcon: ReactNode;
  if (end) statusIcon = <Icon name={end} color={colors[tone][tone === 'danger' ? 300 : 500]} />;
  else statusIcon = progress ? <ProgressRing progress={progress} /> : <Loader loading outline />;

  return (
    <CheckCard
      icon={icon}
      tone={tone}
      title={t('home:chooseAttendance.callTest.connection')}
      status={t(`home:chooseAttendance.callTest.${status}`)}
      end={
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
          {isRated && speed > 0 && (
            <Text size="small" style={{ color: speedColor }}>{`${Math.round(speed)}Mb`}</Text>
          )}
          {status === 'testing' && progress > 0 && <Text quiet size="small">{`${progress}%`}</Text>}
          {statusIcon}
        </View>
      }
    />
  );
}

const radius = 13.5;
const circumference = 2 * Math.PI * radius;

function ProgressRing({ progress }: { progress: number }) {
  const colors = useColors();
  const ring = { cx: 15, cy: 15, r: radius, strokeWidth: 3, fill: 'none' };
  return (
    <Svg width={30} height={30}>
      <Circle {...ring} stroke={colors.neutral[100]} />
      <Circle
        {...ring}
        stroke={colors.primary[300]}
        strokeDasharray={`${(circumference * progress) / 100} ${circumference}`}
        transform="rotate(-90 15 15)"
      />
    </Svg>
  );
}
