import { accented } from '../text/Accent';
import { Text } from '../text/Text';
import { Checkbox } from './Checkbox';

type Props = {
  /** In parts, as `accented` takes them. */
  sentence: string[];
  /** What the accent in it leads to. */
  onLink?: () => void;
  value: boolean;
  setValue: (value: boolean) => void;
};

/** What she agrees to, with a box to tick. */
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
