import { NavigationContext } from '@react-navigation/native';
import { Touchable } from 'kairu-app-components/shared';
import { use } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { makeStyles } from '@/core/theme';
import { useAppDispatch } from '@/store';
import { couponName, discount } from '@/store/slices/discount';
import { Text } from '../text/Text';

type Props = {
  /** The current step, or the percentage that is done if `percentage` is set. */
  step?: number;
  totalSteps?: number;
  /** The word before the step, or before the colon if `leftText` is set. Pass a space for no word. */
  label?: string;
  /** Names the step instead of counting it. */
  leftText?: string;
  percentage?: boolean;
  /** How far the bar is filled. */
  progress?: `${number}%`;
  chevron?: boolean;
  /** Called by the back arrow instead of going back. */
  goBackFunction?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The patient's progress in a flow of several screens, with a back arrow. */
export function ProgressStatus({
  progress = '0%',
  chevron,
  goBackFunction,
  containerStyle,
  ...stepProps
}: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const navigation = use(NavigationContext);

  function goBack() {
    // A discount is only valid in the step in which the patient asked for it.
    dispatch(discount(0));
    dispatch(couponName(null));
    if (goBackFunction) goBackFunction();
    else navigation?.goBack();
  }

  return (
    <View style={[styles.strip, containerStyle]}>
      <StepText {...stepProps} isAboveArrow={chevron} />
      <View style={styles.line}>
        {chevron && (
          <Touchable
            aria-label={t('controls:back')}
            onPress={goBack}
            reach={chevronReach}
            style={styles.chevron}
          >
            <Icon name="chevronLeft" style={styles.arrow} />
          </Touchable>
        )}
        <View
          accessible
          role="progressbar"
          aria-label={t('controls:progress')}
          aria-valuemin={0}
          aria-valuemax={100}
          aria-valuenow={Math.round(Number.parseFloat(progress))}
          style={styles.track}
        >
          <View style={[styles.fill, { width: progress }]} />
        </View>
      </View>
    </View>
  );
}

function StepText({
  step = 0,
  totalSteps,
  label,
  leftText,
  percentage,
  isAboveArrow,
}: Pick<Props, 'step' | 'totalSteps' | 'label' | 'leftText' | 'percentage'> & { isAboveArrow?: boolean }) {
  const { t } = useTranslation();
  const styles = useStyles();
  if (!percentage && leftText !== undefined) {
    return (
      <Text face="semiBold" style={styles.title}>
        {`${label}: ${leftText}`}
      </Text>
    );
  }
  return (
    <Text quiet size="small" style={[styles.count, !isAboveArrow && styles.aboveBar]}>
      {percentage ? (
        `${Math.round(step)}%`
      ) : (
        <>
          {`${label || t('components:progressStatus.step')} `}
          <Text size="small" style={styles.step}>
            {Math.round(step)}
          </Text>
          {` ${t('components:progressStatus.of')} ${totalSteps}`}
        </>
      )}
    </Text>
  );
}

// Extends the tappable area of the arrow (18 × 24) to the size of a finger.
const chevronReach = { top: 12, bottom: 10, left: 16, right: 10 };

const useStyles = makeStyles((colors) => ({
  strip: { width: '100%', marginBottom: 5, padding: 16, paddingBottom: 0, backgroundColor: 'transparent' },
  title: { marginBottom: 8 },
  count: { textAlign: 'center' },
  // The arrow is higher than the bar, and keeps the text away from it.
  aboveBar: { marginBottom: 4 },
  step: { color: colors.primary[300] },
  line: { flexDirection: 'row', alignItems: 'center' },
  chevron: { width: 18 },
  // The icon has empty space around it, which would push the bar away.
  arrow: { marginLeft: -6 },
  track: { flex: 1, zIndex: 1, height: 6, borderRadius: 6, overflow: 'hidden', backgroundColor: '#eaeaea' },
  fill: { height: 6, borderRadius: 6, backgroundColor: colors.secondary[300] },
}));
