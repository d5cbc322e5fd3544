import { Button } from '@/components/button/Button';
import { Link } from '@/components/link/Link';

type Props = {
  title: string;
  onSave: () => void;
  isSaving?: boolean;
  isIncomplete?: boolean;
  /** Whether the triage is busy with something else. */
  isLocked: boolean;
  /** Undefined if the patient can't skip the step. */
  skip?: { label: string; onPress: () => void };
};

/** The buttons below a step: one saves it, the other skips it. */
export const StepButtons = ({
  title,
  onSave,
  isSaving = false,
  isIncomplete = false,
  isLocked,
  skip,
}: Props) => (
  <>
    <Button title={title} busy={isSaving} disabled={isLocked || isIncomplete} onPress={onSave} fullWidth />
    {skip && <Link {...skip} disabled={isSaving || isLocked} />}
  </>
);
