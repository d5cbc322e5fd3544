import { ChipList } from '@/components/selection/ChipList';
import type { ApsSurveyOption } from '@/core/api/types';

type Props = {
  label: string;
  options: readonly ApsSurveyOption[];
  chosen: readonly Pick<ApsSurveyOption, 'value'>[];
  onToggle: (option: ApsSurveyOption) => void;
  /** Returns the text of a chip for the label of its option. Defaults to the label itself. */
  formatLabel?: (label: string) => string;
};

const unchanged = (label: string) => label;

/** The options of a question, as chips. */
export const Chips = ({ label, options, chosen, onToggle, formatLabel = unchanged }: Props) => (
  <ChipList
    label={label}
    items={options.map((option) => ({ id: option.value, descricao: formatLabel(option.label), option }))}
    chosen={chosen.map(({ value }) => ({ id: value }))}
    onToggle={({ option }) => onToggle(option)}
  />
);
