import { View } from 'react-native';
import { makePaletteStyles, usePalette } from '../tokens';
import { Text } from './Text';

type Props = {
  /** Counted from 1. */
  step?: number;
  totalSteps?: number;
  /** Shown instead of the counter. */
  title?: string;
  label?: string;
  /** Adds the step ("2 de 6") after the label. */
  standard?: boolean;
};

export function Stepper({ step = 1, totalSteps = 6, title, label, standard = false }: Props) {
  const styles = useStyles();
  const { primary } = usePalette();
  const part = totalSteps > 0 ? (step / totalSteps) * 100 : 0;
  return (
    <View style={styles.header}>
      <View
        accessible
        role="progressbar"
        aria-label={label || title || `${step}/${totalSteps}`}
        aria-valuemin={0}
        aria-valuemax={totalSteps}
        aria-valuenow={step}
        style={styles.track}
      >
        <View style={[styles.fill, { width: `${part}%` }]} />
      </View>
      <View style={styles.texts}>
        <Text typography="label" color={primary[300]}>
          {title ?? `${step}/${totalSteps}`}
        </Text>
        <Text typography="paragraphLarge" color={primary[500]}>
          {label}
          {standard && (
            <>
              {' '}
              <Text color={primary[300]}>{step}</Text>
              {` de ${totalSteps}`}
            </>
          )}
        </Text>
      </View>
    </View>
  );
}

const useStyles = makePaletteStyles(({ primary, backgroundMain, fontDisabled }) => ({
  header: {
    width: '100%',
    borderBottomWidth: 1,
    borderBottomColor: fontDisabled,
    backgroundColor: backgroundMain,
  },
  track: { height: 4, borderRadius: 4, overflow: 'hidden', backgroundColor: primary[200] },
  fill: { height: 4, maxWidth: '100%', backgroundColor: primary[300] },
  texts: { paddingVertical: 12, paddingHorizontal: 16 },
}));
