import type { EventArg } from '@react-navigation/native';

type Removal = EventArg<'beforeRemove', true, { action: { type: string } }>;

/** Blocks the way back from a screen, or leads it somewhere else. Resets and replacements still close it. */
export function preventGoBack(
  navigation: { addListener(type: 'beforeRemove', callback: (event: Removal) => void): () => void },
  instead?: () => void,
) {
  return navigation.addListener('beforeRemove', (event) => {
    if (event.data.action.type !== 'GO_BACK') return;
    event.preventDefault();
    instead?.();
  });
}
