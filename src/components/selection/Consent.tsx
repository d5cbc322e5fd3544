import { accented } from '../text/Accent';
import { Text } from '../text/Text';
import { Checkbox } from './Checkbox';

type Props = {
  /** The sentence in parts, as `accented` takes them. */
  sentence: string[];
  /** Called when the patient taps the highlighted part of the sentence. */
  onLink?: () => void;
  value: boolean;
  setValue: (value: boolean) => void;
};

/** A checkbox with a sentence to agree to. */
export const Consent = ({ sentence, onLink, value, setValue }: Props) => (
  <Checkbox
    aria-label={sentence.join('')}
    value={value}
    setValue={setValue}
    rightComponent={
      <Text size="small" onPress={() => setValue(!value)} style={{ flex: 1 }}>
        {accented(sentence, onLink)}
      </Text>
    }
  />
);
