import { Touchable, type TouchableProps } from './Touchable';

type Props = Omit<TouchableProps, 'onPress' | 'role'> & {
  value: boolean;
  setValue: (value: boolean) => void;
};

/** A control that can be ticked and unticked. */
export const Tickable = ({ value, setValue, ...rest }: Props) => (
  <Touchable
    reach={{ top: 10, bottom: 10 }}
    pressedStyle={null}
    {...rest}
    role="checkbox"
    aria-checked={value}
    onPress={() => setValue(!value)}
  />
);
