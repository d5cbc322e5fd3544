/*
 * Renders a sliding panel of entries, some of which unfold sub-entries. `MenuItems` alone holds
 * which entry is open, as an index, and hands each `Entry` a flag and a press handler, so opening
 * one closes the other. Closed parts stay mounted: they are hidden from screen readers and touches
 * at once, and get the unseen style according to the presence hooks. The parent owns `menuShown`,
 * and no press in here changes it.
 */
import { Fragment, type ReactElement, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { Icon } from '../drawings/Icon';
import { Touchable, useFontScale, useGlide, usePresence, useWayIn } from '../shared';
import { unseen } from '../shared/unseen';
import { makePaletteStyles, usePalette } from '../tokens';
import { KairuSvgImage } from './KairuSvgImage';
import { Line } from './Line';
import { Space } from './Space';
import { Tag } from './Tag';
import { Text } from './Text';

type SubItem = { label: string; svg?: ReactElement; tag?: string; onPress?: () => void };

/** An item with sub-items opens them instead of calling `onPress`. */
type MenuItem = SubItem & { chevron?: boolean; subItems?: readonly SubItem[] };

type Props = { items?: readonly MenuItem[]; menuShown?: boolean };

/**
 * Shared by the panel, the chevron and the sub-entries, so that they move in step.
 */
const motion = { ms: 300, easing: Easing.inOut(Easing.sin) };

/** A menu that slides in over the content below it. Only one item is open at a time. */
export function MenuItems({ items = [], menuShown = false }: Props) {
  const styles = useStyles();
  const [openIndex, setOpenIndex] = useState(NONE);
  // Collapses the open item as soon as the menu closes, so that it starts folded next time.
  // Setting state during render makes React render again at once, and the check for `NONE` is what
  // stops this from looping.
  if (!menuShown && openIndex !== NONE) setOpenIndex(NONE);
  // Takes the same duration as the slide below, because a shorter one would let the panel vanish
  // before it has moved out.
  const isPresent = usePresence(menuShown, motion.ms);
  const progress = useWayIn(menuShown, motion.ms, motion.easing);
  // Slides in from 200 to the left: a progress of 0.25 puts the panel at -150.
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-200, 0] });

  // With item 1 open, pressing 1 again closes it, and pressing 2 moves the index to 2. An empty
  // `subItems` has length 0, so that item calls its own handler.
  const press = ({ subItems, onPress }: MenuItem, index: number) => {
    if (subItems?.length) setOpenIndex(index === openIndex ? NONE : index);
    else onPress?.();
  };

  return (
    <Animated.View
      aria-hidden={!menuShown}
      pointerEvents={menuShown ? 'auto' : 'none'}
      style={[styles.panel, { opacity: progress, transform: [{ translateX }] }, unseen(!isPresent)]}
    >
      {items.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two entries may have the same label.
        <Fragment key={index}>
          <View
            style={[
              styles.entry,
              index === 0 && { paddingTop: 4 },
              index === items.length - 1 && { paddingBottom: 4 },
            ]}
          >
            <Entry {...item} isOpen={index === openIndex} onPress={() => press(item, index)} />
          </View>
          {index < items.length - 1 && (
            <View style={styles.divider}>
              <Line />
            </View>
          )}
        </Fragment>
      ))}
    </Animated.View>
  );
}

/**
 * Matches no entry, since indexes start at 0.
 */
const NONE = -1;

/**
 * The `onPress` received here is the one `MenuItems` passes after spreading the item, so it
 * replaces the item's own handler and goes through `press`.
 */
function Entry({ label, svg, tag, chevron, subItems = [], isOpen, onPress }: MenuItem & { isOpen: boolean }) {
  const styles = useStyles();
  const { primary, fontDisabled } = usePalette();
  const turn = useGlide(isOpen ? 1 : 0, motion);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <>
      <Touchable
        aria-expanded={subItems.length > 0 ? isOpen : undefined}
        onPress={onPress}
        style={[styles.head, isOpen && styles.openHead]}
      >
        {svg && (
          <>
            <KairuSvgImage svg={svg} color={isOpen ? primary[300] : fontDisabled} />
            <Space size={12} />
          </>
        )}
        <Text
          typography="button"
          color={isOpen ? primary[300] : undefined}
          textStyles={styles.label}
          label={label}
        />
        <EntryTag tag={tag} />
        {chevron && (
          <Animated.View style={[styles.chevron, { transform: [{ rotate }] }]}>
            <Icon name="expand-more" size={18} color={fontDisabled} />
          </Animated.View>
        )}
      </Touchable>
      {subItems.length > 0 && <SubEntries items={subItems} isOpen={isOpen} />}
    </>
  );
}

/**
 * Pressing a sub-entry calls its handler and nothing else, so the item stays open afterwards.
 */
function SubEntries({ items, isOpen }: { items: readonly SubItem[]; isOpen: boolean }) {
  const styles = useStyles();
  const isPresent = usePresence(isOpen, motion.ms);
  // Grows with the system font so that enlarged text still fits: a scale of 1.5 gives 84.
  const openHeight = 56 * useFontScale();
  // One animated value sets the height of all strips, so they unfold together. It is marked as
  // layout because React Native's native driver cannot animate a height.
  const height = useGlide(isOpen ? openHeight : 0, { ...motion, isLayout: true });
  return (
    <View aria-hidden={!isOpen} pointerEvents={isOpen ? 'auto' : 'none'} style={unseen(!isPresent)}>
      {items.map(({ label, svg, tag, onPress }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two entries may have the same label.
        <Touchable key={index} onPress={onPress} style={styles.subEntry}>
          <Animated.View style={[styles.strip, { height }]}>
            {svg && (
              <>
                <KairuSvgImage svg={svg} />
                <Space size={12} />
              </>
            )}
            <Text typography="label" textStyles={styles.label} label={label} />
            <EntryTag tag={tag} />
          </Animated.View>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * An empty tag, like a missing one, draws nothing and leaves no margin.
 */
const EntryTag = ({ tag }: { tag?: string }) =>
  tag ? (
    <View style={{ marginLeft: 12 }}>
      <Tag label={tag} />
    </View>
  ) : null;

/**
 * The panel is positioned absolutely, so it covers what follows instead of pushing it down.
 * `strip` has to clip its overflow, or the text would show while the height is still near 0.
 */
const useStyles = makePaletteStyles(({ primary, white }) => ({
  panel: { position: 'absolute', zIndex: 2, elevation: 2, width: '100%', backgroundColor: white },
  entry: { paddingVertical: 2, paddingHorizontal: 8 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderRadius: 8,
  },
  openHead: { backgroundColor: primary[100] },
  label: { flexShrink: 1 },
  chevron: { marginLeft: 'auto' },
  divider: { paddingHorizontal: 8 },
  subEntry: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 44 },
  strip: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
}));
