import { cloneElement, type ReactElement } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Star } from '../drawings/Star';
import { useStarRating } from '../shared';
import { texts } from '../texts';
import { usePalette } from '../tokens';

type Drawing = ReactElement<{ height?: number }>;

type StarLook = {
  /** Height of each star. */
  customHeight?: number;
  /** Gap between the stars. */
  distance?: number;
  CustomActiveComponent?: Drawing;
  CustomInactiveComponent?: Drawing;
  fillColorActive?: string;
};

type Props = StarLook & {
  /** Number of filled stars. Later changes count only if the rating is `disabled`. */
  initialValue?: number;
  disabled?: boolean;
  onChangeValue?: (stars: number) => void;
};

const STAR_COUNT = 5;

export function KairuRating({ initialValue = 0, disabled = false, onChangeValue, ...look }: Props) {
  if (!disabled) return <RatingInput initialValue={initialValue} onChangeValue={onChangeValue} {...look} />;
  return (
    <Stars
      {...look}
      value={initialValue}
      strip={{ accessible: true, role: 'img', 'aria-label': `${initialValue}/${STAR_COUNT}` }}
    />
  );
}

function RatingInput({
  initialValue,
  onChangeValue,
  ...look
}: StarLook & Pick<Props, 'onChangeValue'> & { initialValue: number }) {
  const rating = useStarRating({
    label: texts.rating,
    starCount: STAR_COUNT,
    minimumStars: 1,
    initialValue,
    onChangeValue,
  });
  return <Stars {...look} {...rating} />;
}

function Stars({
  value,
  strip,
  customHeight = 30,
  distance = 10,
  CustomActiveComponent,
  CustomInactiveComponent,
  fillColorActive,
}: StarLook & { value: number; strip: ViewProps }) {
  const { warning, neutral } = usePalette();
  const active = CustomActiveComponent ?? <Star fill={fillColorActive ?? warning[300]} />;
  const inactive = CustomInactiveComponent ?? <Star fill={neutral[100]} />;
  return (
    <View {...strip} style={[styles.strip, { gap: distance }]}>
      {Array.from({ length: STAR_COUNT }, (_, star) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the stars never change their order.
        <View key={star} style={styles.star}>
          {cloneElement(value > star ? active : inactive, { height: customHeight })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignSelf: 'flex-start' },
  star: { pointerEvents: 'none' },
});
