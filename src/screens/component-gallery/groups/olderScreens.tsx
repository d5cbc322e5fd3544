/*
 * Lists screens that open outside the gallery, each as a caption with a button that `linkTo`
 * makes.
 */
import { Button } from '@/components/button/Button';
import type { Group } from '../types';

/**
 * `name` is the last part of the path, so "contact-info" leads to `/components/contact-info`.
 * `assign` loads a new page, which drops the state of the gallery. Without a `location` object the
 * press does nothing.
 */
const linkTo = (state: string, name: string) => ({
  state,
  sample: <Button title="Open" onPress={() => globalThis.location?.assign(`/components/${name}`)} />,
});

export const olderScreens: Group = {
  name: 'Older screens',
  about: 'Nothing in the app opens these screens any more. After a press, sign in to see the screen.',
  examples: [
    linkTo('intake: symptoms, medicines and files before the queue', 'older-intake'),
    linkTo('captions of picked files', 'older-captions'),
    linkTo('contacts that are not on file', 'contact-info'),
  ],
};
