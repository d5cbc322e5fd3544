import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { Id } from '@/core/api/types';
import { useColors } from '@/core/theme';
import type { Reason } from '@/flows/cancellation/reasons';
import { Button } from '../button/Button';
import { Link } from '../link/Link';
import { BusySign } from '../loader/BusySign';
import { Sheet } from '../page/Sheet';
import { Picker } from '../selection/Picker';
import { Text } from '../text/Text';

type Props = {
  isVisible: boolean;
  /** Undefined while the reasons load. */
  reasons?: Reason[];
  isSending: boolean;
  failure?: string;
  /** Called without a reason if the patient has chosen the empty entry again. */
  onConfirm: (reason?: Reason) => void;
  onClose: () => void;
};

export function ReasonSheet({ isVisible, reasons, isSending, failure, onConfirm, onClose }: Props) {
  const { t } = useTranslation();
  const colors = useColors();
  const [chosen, setChosen] = useState<Id | null>('');
  return (
    <Sheet
      isVisible={isVisible}
      title={t('components:buttonCancelAppointment.cancelSchedule')}
      onClose={onClose}
      closesBy="tapBeside"
      isSending={isSending}
      footer={
        <>
          <Button
            title={t('components:buttonCancelAppointment.confirm')}
            onPress={() => onConfirm(reasons?.find(({ value }) => value === chosen))}
            disabled={chosen === ''}
            busy={isSending}
            fullWidth
          />
          <Link
            label={t('components:buttonCancelAppointment.goBack')}
            onPress={onClose}
            disabled={isSending}
          />
        </>
      }
    >
      <Text>{t('components:buttonCancelAppointment.cancellationReason')}</Text>
      {reasons ? (
        <Picker
          label={t('components:buttonCancelAppointment.selectReason')}
          options={reasons}
          value={chosen}
          onValueSelected={setChosen}
        />
      ) : (
        <BusySign />
      )}
      {failure && (
        <Text role="alert" size="small" style={{ color: colors.danger[300] }}>
          {failure}
        </Text>
      )}
    </Sheet>
  );
}
