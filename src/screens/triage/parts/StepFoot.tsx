import { Button } from '@/components/button/Button';
import { Link } from '@/components/link/Link';

type Props = {
  title: string;
  onSave: () => void;
  isSaving?: boolean;
  isIncomplete?: boolean;
  /** The triage is busy with something else. */
  isLocked: boolean;
  /** Absent where the step can't be skipped. */
  skip?: { label: string; onPress: () => void };
};

/** Under a step: what keeps it, and the way past it. */
export const StepFoot = ({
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
