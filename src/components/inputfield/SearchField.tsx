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
  /** The platform is looking for what was typed. */
  isSearching?: boolean;
};

/** A field that finds something in a list by what is typed. */
export function SearchField({ isSearching = false, ...field }: Props) {
  const { primary } = useColors();
  // On a fast line a loader would only flicker.
  const isLate = useIsLate(isSearching, 300);
  return (
    <Inputfield
      autoCorrect={false}
      {...field}
      rightComponent={
        isLate ? (
          <BusySign size="sm" style={sign} />
        ) : (
          <Icon name="search" color={primary[300]} style={sign} />
        )
      }
    />
  );
}

const sign = { marginRight: 12 };
