import { useIsLate } from 'kairu-app-components/shared';
import type { ComponentProps } from 'react';
import { Icon } from '@/assets/kit/Icon';
import { useColors } from '@/core/theme';
import { BusySign } from '../loader/BusySign';
import { Inputfield } from './Inputfield';

type Props = Omit<
  ComponentProps<typeof Inputfield>,
  'icon' | 'handlePress' | 'iconLabel' | 'rightComponent'
> & {
  /** True while the platform searches. */
  isSearching?: boolean;
};

/** A text field that searches a list. */
export function SearchField({ isSearching = false, ...field }: Props) {
  const { primary } = useColors();
  // With a fast connection, a loader would only flicker.
  const isLate = useIsLate(isSearching, 300);
  return (
    <Inputfield
      autoCorrect={false}
      {...field}
      rightComponent={
        isLate ? (
          <BusySign size="sm" style={iconStyle} />
        ) : (
          <Icon name="search" color={primary[300]} style={iconStyle} />
        )
      }
    />
  );
}

const iconStyle = { marginRight: 12 };
