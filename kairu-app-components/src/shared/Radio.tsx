import { Animated, type ColorValue, View } from 'react-native';
import { useGlide } from './animation';
import { Touchable, type TouchableProps } from './Touchable';

type Props = Omit<TouchableProps, 'onPress' | 'role'> & {
  isChosen: boolean;
  /** Not called when the selected option is pressed again. */
  onChoose: () => void;
  mark: RadioMarkProps;
};

type RadioMarkProps = {
  /** Sizes of the ring and of the dot inside it. */
  sizes: readonly [ring: number, dot: number];
  color: ColorValue;
  background?: ColorValue;
  ms: number;
  easing?: (part: number) => number;
};

/** One option with its round mark. The group around it needs the role "radiogroup". */
export const Radio = ({ isChosen, onChoose, mark, children, ...rest }: Props) => (
  <Touchable {...rest} role="radio" aria-checked={isChosen} onPress={() => !isChosen && onChoose()}>
    <RadioMark {...mark} isChosen={isChosen} />
    {children}
  </Touchable>
);

function RadioMark({
  isChosen,
  sizes: [ring, dot],
  color,
  background,
  ...motion
}: RadioMarkProps & { isChosen: boolean }) {
  const scale = useGlide(isChosen ? 1 : 0, motion);
  return (
    <View
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        width: ring,
        height: ring,
        borderWidth: 1,
        borderRadius: ring / 2,
        borderColor: color,
        backgroundColor: background,
      }}
    >
      <Animated.View
        style={{
          width: dot,
          height: dot,
          borderRadius: dot / 2,
          backgroundColor: color,
          transform: [{ scale }],
        }}
      />
    </View>
  );
}
