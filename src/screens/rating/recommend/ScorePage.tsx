import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Recommendation } from '@/assets/drawings/rating';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/text/Text';
import { ThemedSvgImage } from '@/core/theme';
import { useRatingFrame } from '../rating-page/useRatingFrame';
import { RatingNPS } from './RatingNPS';

type Props = {
  section: 'recommendProfessional' | 'recommendOurPlatform';
  tookPlace: boolean;
  question: string;
  /** Name of the professional, and the rest of the question after the name. */
  name?: string;
  rest?: string;
  onScored: (score: number) => void;
};

/** Asks how likely the patient is to recommend the professional or the platform. */
export function ScorePage({ section, tookPlace, question, name, rest, onScored }: Props) {
  const [score, setScore] = useState<number>();
  const page = useRef<ScrollView>(null);
  // On a small phone, the scale needs the space of the drawing.
  const { height, fontScale } = useWindowDimensions();
  const hasSpace = height / fontScale >= 740;

  function choose(chosen: number) {
    setScore(chosen);
    // Scrolls to the buttons. With a large font, they are below the scale, outside the visible area.
    setTimeout(() => page.current?.scrollToEnd(), 300);
  }

  const frame = useRatingFrame({
    section,
    tookPlace,
    isAnswered: score !== undefined,
    onRate: () => score !== undefined && onScored(score),
  });

  return (
    <Page {...frame} scrollRef={page}>
      {hasSpace && (
        <View style={styles.drawing}>
          <ThemedSvgImage svg={<Recommendation height={140} />} />
        </View>
      )}
      <Text role="heading" aria-level={1} size="subtitle">
        {question}
        {name && (
          <Text face="bold" size="subtitle">
            {` ${name}`}
          </Text>
        )}
        {rest && ` ${rest}`}
      </Text>
      <RatingNPS label={[question, name, rest].filter(Boolean).join(' ')} onSelect={choose} />
    </Page>
  );
}

const styles = StyleSheet.create({ drawing: { alignItems: 'center' } });
