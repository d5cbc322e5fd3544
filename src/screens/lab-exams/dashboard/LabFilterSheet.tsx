import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Loaded } from '@/components/page/Loaded';
import { Sheet } from '@/components/page/Sheet';
import { Checkbox } from '@/components/selection/Checkbox';
import type { PartnerLab } from '@/core/api/types';
import type { PatientAnswer } from '@/flows/loading/usePatientAnswer';

type Props = {
  isVisible: boolean;
  labs: PatientAnswer<PartnerLab[]>;
  chosen: PartnerLab[];
  onApply: (labs: PartnerLab[]) => void;
  onClose: () => void;
};

/** Chooses the laboratories whose results show. If none is chosen, the results of all of them show. */
export function LabFilterSheet({ isVisible, labs, chosen: before, onApply, onClose }: Props) {
  const { t } = useTranslation();
  const texts = 'home:labExams.labExamsDashboard.labsModal';
  const [chosen, setChosen] = useState(before);
  const isChosen = ({ code }: PartnerLab) => chosen.some((other) => other.code === code);

  return (
    <Sheet
      isVisible={isVisible}
      title={t(`${texts}.allLabs`)}
      onClose={onClose}
      closesBy="tapBeside"
      footer={<Button title={t(`${texts}.apply`)} onPress={() => onApply(chosen)} fullWidth />}
    >
      <Loaded from={labs}>
        {(list) =>
          list.map((lab) => (
            <Checkbox
              key={lab.code}
              text={lab.name}
              value={isChosen(lab)}
              setValue={(isTicked) =>
                setChosen((others) =>
                  isTicked ? [...others, lab] : others.filter(({ code }) => code !== lab.code),
                )
              }
            />
          ))
        }
      </Loaded>
    </Sheet>
  );
}
