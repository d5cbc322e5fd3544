import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Recommendation } from '@/assets/rating/illustrations';
import { Text } from '@/components/text/Text';
import { ThemedSvgImage } from '@/core/theme';
import { RatingPage } from '../rating-page/RatingPage';
import { RatingNPS } from './RatingNPS';

type Props = {
  section: 'recommendProfessional' | 'recommendOurPlatform';
  tookPlace: boolean;
  question: string;
  /** Who is recommended, and how the question goes on. */
  name?: string;
  rest?: string;
  onScored: (score: number) => void;
};

/** Asks how likely she is to recommend somebody. */
export function ScorePage({ section, tookPlace, question, name, rest, onScored }: Props) {
  const [score, setScore] = useState<number>();
  // On a small phone the scale needs the room.
  const hasRoom = useWindowDimensions().height >= 740;

  return (
    <RatingPage
      section={section}
      tookPlace={tookPlace}
      isAnswered={score !== undefined}
      onRate={() => score !== undefined && onScored(score)}
    >
      {hasRoom && (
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
      <RatingNPS onSelect={setScore} />
    </RatingPage>
  );
}

const styles = StyleSheet.create({ drawing: { alignItems: 'center' } });
