import type { EventArg } from '@react-navigation/native';
import { counted } from 'kairu-app-components/shared';

type Removal = EventArg<'beforeRemove', true, { action: { type: string } }>;

/** Disables going back from a screen, or calls `instead`. Resets and replacements still close the screen. */
export function preventGoBack(
  navigation: { addListener(type: 'beforeRemove', callback: (event: Removal) => void): () => void },
  instead?: () => void,
) {
  return navigation.addListener('beforeRemove', (event) => {
    if (event.data.action.type !== 'GO_BACK') return;
    event.preventDefault();
    if (instead) counted(instead)();
  });
}
