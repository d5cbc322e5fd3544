import { useStarRating } from 'kairu-app-components/shared';
import { cloneElement, type ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Star } from '@/assets/kit/Star';

type Drawing = ReactElement<{ fill?: string }>;

type Props = {
  /** What is rated, for screen readers. */
  label?: string;
  starCount?: number;
  minimumStars?: number;
  /** Only the value of the first render counts. */
  initialValue?: number;
  onChangeValue?: (stars: number) => void;
  customWidth?: number;
  customHeight?: number;
  fillColorActive?: string;
  fillColorInactive?: string;
  /** Space between the stars. Custom drawings get twice as much. */
  distance?: number;
  CustomActiveComponent?: Drawing;
  CustomInactiveComponent?: Drawing;
  /** One drawing for all stars, in the active or the inactive colour. */
  CustomRatingComponent?: Drawing;
};

/** A rating in stars. The patient touches them or slides over them. */
export function RatingComponent({
  label,
  starCount = 5,
  minimumStars = 1,
  initialValue = 3,
  onChangeValue,
  customWidth = 30,
  customHeight = 30,
  fillColorActive = 'yellow',
  fillColorInactive = 'gray',
  distance = 10,
  CustomActiveComponent,
  CustomInactiveComponent,
  CustomRatingComponent,
}: Props) {
  const { t } = useTranslation();
  const { value, strip } = useStarRating({
    label: label ?? t('controls:rating'),
    starCount,
    minimumStars,
    initialValue,
    onChangeValue,
  });

  function ownStar(isActive: boolean) {
    if (!CustomRatingComponent) return isActive ? CustomActiveComponent : CustomInactiveComponent;
    return cloneElement(CustomRatingComponent, { fill: isActive ? fillColorActive : fillColorInactive });
  }

  return (
    <View {...strip} style={styles.strip}>
      {Array.from({ length: starCount }, (_, index) => {
        const isActive = value > index;
        const own = ownStar(isActive);
        const gap = own ? 2 * distance : distance;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the stars never change their order.
          <View key={index} style={[styles.star, index < starCount - 1 && { marginRight: gap }]}>
            {own ?? (
              <Star
                width={customWidth}
                height={customHeight}
                fill={isActive ? fillColorActive : fillColorInactive}
              />
            )}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignSelf: 'center' },
  star: { pointerEvents: 'none' },
});
