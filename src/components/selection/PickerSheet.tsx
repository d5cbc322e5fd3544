import { OptionList } from 'kairu-app-components/shared';
import { Icon } from '@/assets/kit/Icon';
import { useColors } from '@/core/theme';
import { Sheet } from '../page/Sheet';
import { Text } from '../text/Text';

type Props = {
  isVisible: boolean;
  title: string;
  entries: readonly { label: string }[];
  /** Position of the entry that is chosen now. */
  chosen: number;
  onChosen: (index: number) => void;
  onClose: () => void;
};

/** The list that a picker opens. */
export function PickerSheet({ isVisible, title, entries, chosen, onChosen, onClose }: Props) {
  const colors = useColors();
  return (
    <Sheet isVisible={isVisible} title={title} onClose={onClose} closesBy="tapBeside" scrolls={false}>
      <OptionList
        label={title}
        entries={entries}
        chosen={chosen}
        onChosen={onChosen}
        colors={{ line: colors.neutral[100], pressed: colors.primary[100] }}
      >
        {({ label }, isChosen, index) => (
          <>
            <Text
              numberOfLines={2}
              face={isChosen ? 'semiBold' : 'regular'}
              quiet={index === 0}
              style={{ flex: 1 }}
            >
              {label}
            </Text>
            {isChosen && <Icon name="check" color={colors.primary[300]} />}
          </>
        )}
      </OptionList>
    </Sheet>
  );
}
