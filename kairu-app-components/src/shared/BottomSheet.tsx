import type { ComponentProps, ReactNode } from 'react';
import { type ColorValue, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModalCard } from './ModalCard';
import { useKeyboardHeight } from './useKeyboardHeight';

type Props = Pick<
  ComponentProps<typeof ModalCard>,
  'isVisible' | 'label' | 'onRequestClose' | 'onPressBeside' | 'slideMs'
> & {
  color: ColorValue;
  /** Stays at the top while the content scrolls. */
  bar?: ReactNode;
  /** Stays at the bottom, above the keyboard. */
  footer?: ReactNode;
  footerStyle?: StyleProp<ViewStyle>;
  /** Height that the system covers at the bottom of the screen. */
  inset?: number;
  /** Set to false if the children are a list that scrolls itself. */
  scrolls?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A sheet at the bottom of the screen. Content that does not fit scrolls between `bar` and `footer`. */
export function BottomSheet({
  color,
  bar,
  footer,
  footerStyle,
  inset,
  scrolls = true,
  contentStyle,
  children,
  ...card
}: Props) {
  const keyboard = useKeyboardHeight(inset);
  return (
    <ModalCard
      {...card}
      place="bottom"
      backdropColor="#000000aa"
      scrolls={false}
      style={[styles.sheet, { backgroundColor: color }]}
    >
      {bar}
      {scrolls && children ? (
        <ScrollView
          style={styles.body}
          contentContainerStyle={contentStyle}
          keyboardShouldPersistTaps="handled"
          bounces={false}
        >
          {children}
        </ScrollView>
      ) : (
        children
      )}
      <View style={[footer ? footerStyle : undefined, { marginBottom: keyboard || inset }]}>{footer}</View>
    </ModalCard>
  );
}

const styles = StyleSheet.create({
  sheet: {
    width: '100%',
    maxWidth: 480,
    maxHeight: '88%',
    alignSelf: 'center',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  body: { flexGrow: 0, flexShrink: 1 },
});
