import { Touchable } from 'kairu-app-components/shared';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { makeStyles } from '@/core/theme';

type Props = {
  /** Accessible name of the scale. */
  label: string;
  onSelect: (score: number) => void;
};

const scores = Array.from({ length: 11 }, (_, score) => score);

/** A scale from 0 to 10, for how likely the patient is to recommend something. */
export function RatingNPS({ label, onSelect }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const [chosen, setChosen] = useState<number>();

  function choose(score: number) {
    setChosen(score);
    onSelect(score);
  }

  return (
    <View style={styles.scale}>
      <Text size="small" style={styles.end}>
        {t('components:ratingNPS.probablyNot')}
      </Text>
      <View role="radiogroup" aria-label={label} style={styles.circles}>
        {scores.map((score) => {
          const isChosen = score === chosen;
          return (
            <Touchable
              key={score}
              role="radio"
              aria-checked={isChosen}
              onPress={() => choose(score)}
              reach={3}
              style={[styles.circle, isChosen && styles.chosen]}
            >
              <Text maxFontSizeMultiplier={1.5} style={[styles.number, isChosen && styles.chosenNumber]}>
                {score}
              </Text>
            </Touchable>
          );
        })}
      </View>
      <Text size="small" style={[styles.end, styles.last]}>
        {t('components:ratingNPS.extremelyProbably')}
      </Text>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  // This width puts six circles into the first line and five into the second.
  scale: { alignSelf: 'center', width: 310 },
  end: { color: colors.primary[300] },
  last: { textAlign: 'right' },
  circles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 42,
    height: 42,
    marginVertical: 3,
    marginHorizontal: 4,
    borderWidth: 1.5,
    borderColor: colors.primary[300],
    borderRadius: 21,
  },
  chosen: { backgroundColor: colors.primary[300] },
  number: { color: colors.primary[300] },
  chosenNumber: { color: colors.common.white },
}));
