import { View } from 'react-native';
import { Reveal } from '@/components/page/Reveal';
import { Text } from '@/components/text/Text';
import type { ApsSurveyOption, Id } from '@/core/api/types';
import { Chips } from './Chips';

type Props = {
  label: string;
  options: ApsSurveyOption[];
  chosen?: ApsSurveyOption;
  onToggle: (option: ApsSurveyOption) => void;
  /** A second question, which depends on the chosen option. */
  followUp?:
    | false
    | { title: string; options: ApsSurveyOption[]; chosen?: Id; onChoose: (value: Id) => void };
};

/** A question with a few options, of which one can be chosen. Some options lead to a second question. */
export const Selector = ({ label, options, chosen, onToggle, followUp }: Props) => (
  <View style={{ gap: 24 }}>
    <Chips label={label} options={options} chosen={chosen ? [chosen] : []} onToggle={onToggle} />
    <Reveal of={Boolean(followUp)}>
      {followUp && (
        <View style={{ gap: 12 }}>
          <Text role="heading" aria-level={2} face="semiBold">
            {followUp.title}
          </Text>
          <Chips
            label={followUp.title}
            options={followUp.options}
            chosen={followUp.chosen === undefined ? [] : [{ value: followUp.chosen }]}
            onToggle={({ value }) => followUp.onChoose(value)}
          />
        </View>
      )}
    </Reveal>
  </View>
);
