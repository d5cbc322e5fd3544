import type { ComponentProps } from 'react';
import { SearchField } from '@/components/inputfield/SearchField';

type Props = Pick<ComponentProps<typeof SearchField>, 'label' | 'value' | 'onChangeText' | 'isSearching'>;

/** Searches the list below it. */
export const ListSearch = (props: Props) => (
  <SearchField
    showLabel={false}
    placeholder={props.label}
    autoComplete="off"
    // Moves the list up into the space that fields reserve for an error message, because a search has none.
    style={{ marginBottom: -24 }}
    {...props}
  />
);
