/*
 * Renders the eye button of a password field and reports each switch. The field owns `isHidden`
 * and changes it in `onSwitch`; a press and a change of `togglePassword` both go through the same
 * `toggle`.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from '../drawings/Icon';
import { Touchable } from '../shared';
import { texts } from '../texts';

export type PasswordToggleProps = {
  /** Shows (true) or hides (false) the password. */
  togglePassword?: boolean;
  /** Called after each switch. Receives true if the password is hidden now. */
  onTogglePassword?: (isHidden: boolean) => void;
  customShowPasswordImage?: ImageSourcePropType;
  customHidePasswordImage?: ImageSourcePropType;
  /** Used instead of the images. */
  customShowPasswordComponent?: ReactNode;
  /**
   * Null counts as not given, so the image or the icon is drawn instead.
   */
  customHidePasswordComponent?: ReactNode;
  showPasswordContainerStyles?: StyleProp<ViewStyle>;
  showPasswordImageStyles?: StyleProp<ViewStyle>;
};

type Props = PasswordToggleProps & { isHidden: boolean; onSwitch: () => void };

export function PasswordToggle({
  isHidden,
  onSwitch,
  togglePassword,
  onTogglePassword,
  showPasswordContainerStyles,
  showPasswordImageStyles,
  ...custom
}: Props) {
  // Both calls belong to one switch. `isHidden` still has the old value here, so a hidden password
  // reports false.
  const toggle = () => {
    onTogglePassword?.(!isHidden);
    onSwitch();
  };
  const applyParentValue = useEffectEvent((isShown: boolean) => {
    // The two flags have opposite meanings, so equal values mean disagreement: a wish to show
    // (true) while hidden (true) switches, but false while hidden does nothing.
    if (isShown === isHidden) toggle();
  });
  // Runs on mount and when the parent's value changes. If it also ran on changes of `isHidden`, it
  // would undo the patient's own press at once.
  useEffect(() => {
    if (togglePassword !== undefined) applyParentValue(togglePassword);
  }, [togglePassword]);

  // The picture shows what a press will do, not the current state.
  const component = isHidden ? custom.customShowPasswordComponent : custom.customHidePasswordComponent;
  const image = isHidden ? custom.customShowPasswordImage : custom.customHidePasswordImage;
  return (
    <Touchable
      aria-label={isHidden ? texts.showPassword : texts.hidePassword}
      reach={10}
      onPress={toggle}
      style={[styles.toggle, showPasswordContainerStyles]}
    >
      {component ?? (
        <View style={[styles.image, showPasswordImageStyles]}>
          {image ? (
            <Image source={image} resizeMode="contain" style={styles.whole} />
          ) : (
            <Icon name={isHidden ? 'eye' : 'eye-off'} size={25} color="#000" />
          )}
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  toggle: { zIndex: 11, alignSelf: 'center' },
  image: { width: 25, height: 25 },
  whole: { width: '100%', height: '100%' },
});
