import { type RefObject, use, useEffect, useState } from 'react';
import { Animated, Easing, ScrollView, useWindowDimensions, type View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Touchable, useGlide } from '../shared';
import { useKeyboardHeight } from '../shared/useKeyboardHeight';
import { makePaletteStyles } from '../tokens';
import { Text } from './Text';

export type Suggestion = { value: string };

type Props<S extends Suggestion> = {
  /** The field that the list belongs to. */
  box: RefObject<View | null>;
  data: readonly S[];
  onSelect?: (suggestion: S) => void;
};

/** A floating list below its field, as high as the free space allows. */
export function Suggestions<S extends Suggestion>({ box, data, onSelect }: Props<S>) {
  const styles = useStyles();
  const space = useSpaceBelow(box);
  const maxHeight = useGlide(space, { ms: 300, easing: Easing.out(Easing.exp), isLayout: true });
  return (
    <Animated.View style={[styles.panel, { maxHeight }]}>
      <ScrollView
        nestedScrollEnabled
        bounces={false}
        showsVerticalScrollIndicator={false}
        // The first tap selects a suggestion, even while the keyboard is open.
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        contentContainerStyle={styles.rows}
      >
        {data.map((suggestion) => (
          <Touchable key={suggestion.value} onPress={() => onSelect?.(suggestion)} style={styles.row}>
            <Text typography="paragraphSmall" label={suggestion.value} />
          </Touchable>
        ))}
      </ScrollView>
    </Animated.View>
  );
}

/** Free space above and below the list. */
const GAP = 8;

/** Measures every 100 ms, because the field moves when the page scrolls or the keyboard opens. */
function useSpaceBelow(box: RefObject<View | null>) {
  const [end, setEnd] = useState(0);
  const insets = use(SafeAreaInsetsContext);
  const bottom = insets?.bottom ?? 0;
  const keyboard = useKeyboardHeight(bottom);
  const { height: windowHeight } = useWindowDimensions();

  useEffect(() => {
    const measure = () => box.current?.measureInWindow((_x, y, _width, height) => setEnd(y + height));
    measure();
    const timer = setInterval(measure, 100);
    return () => clearInterval(timer);
  }, [box]);

  const space = windowHeight - end - (keyboard || bottom) - 2 * GAP;
  return Math.max(MIN_HEIGHT, space);
}

/** Height of two rows. The list is never lower, even without free space. */
const MIN_HEIGHT = 80;

const useStyles = makePaletteStyles(({ white }) => ({
  panel: {
    position: 'absolute',
    zIndex: 999999999,
    top: '100%',
    width: '100%',
    marginTop: GAP,
    borderRadius: 8,
    backgroundColor: white,
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.2,
    shadowRadius: 6,
    elevation: 3,
  },
  list: { flexGrow: 0, flexShrink: 1, borderRadius: 8 },
  rows: { paddingHorizontal: 8 },
  row: { paddingVertical: 8, paddingHorizontal: 16 },
}));
