import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { type Attachment, idOf, isOneOf, progressMs } from './attachments';

type Entry = { id: string; size: number; value: Animated.Value };

/** All files without an id share the entry with an empty id. */
const entryOf = (entries: readonly Entry[], attachment: Attachment) =>
  entries.find(({ id }) => (idOf(attachment) === undefined ? id === '' : isOneOf([id], attachment)));

/**
 * Animates the progress bar of the newest file, again and again until the file is uploaded. Returns a function that
 * gives the animated value of a file's bar, from 0 to 100.
 */
export function useUploadProgress(attachments: readonly Attachment[], itemsUploaded: readonly string[]) {
  const [entries, setEntries] = useState<readonly Entry[]>([]);
  const allEntries = [...entries];
  for (const attachment of attachments) {
    if (entryOf(allEntries, attachment)) continue;
    const { size = 0 } = attachment;
    allEntries.push({ id: idOf(attachment) ?? '', size, value: new Animated.Value(0) });
  }
  if (allEntries.length > entries.length) setEntries(allEntries);

  const animatedValues = useRef(new Set<Animated.Value>());
  useEffect(() => {
    const last = entries.at(-1);
    if (!last) return;
    last.value.stopAnimation();
    const attachment = attachments.find((each) => entryOf([last], each));
    if (!attachment || isOneOf(itemsUploaded, attachment)) return;
    last.value.setValue(0);
    animatedValues.current.add(last.value);
    const animation = {
      toValue: 100,
      duration: progressMs(last.size),
      easing: Easing.linear,
      useNativeDriver: false,
      isInteraction: false,
    };
    Animated.loop(Animated.timing(last.value, animation)).start();
  }, [entries, attachments, itemsUploaded]);

  useEffect(() => {
    const values = animatedValues.current;
    return () => values.forEach((value) => void value.stopAnimation());
  }, []);

  return (attachment: Attachment) => entryOf(allEntries, attachment)?.value;
}
