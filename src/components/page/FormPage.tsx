import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFormAboveKeyboard } from '../form-above-keyboard/useFormAboveKeyboard';
import { Page, type PageProps } from './Page';

type Props = Omit<PageProps, 'background' | 'scrolls' | 'scrollRef' | 'onBodyLayout'> & {
  /** Shown between the question and the fields. */
  before?: ReactNode;
  /** Scrolls to the fields when it becomes true. */
  isFormNeeded?: boolean;
  /** Set if the form has several sections, each with a title and fields of its own. */
  hasSections?: boolean;
  children: ReactNode;
};

/** A page with a form. The fields and the button stay above the keyboard. */
export function FormPage({ before, isFormNeeded = false, hasSections = false, children, ...page }: Props) {
  const { pageProps, formProps, showForm } = useFormAboveKeyboard();
  const scroll = useEffectEvent(showForm);
  useEffect(() => {
    if (isFormNeeded) scroll();
  }, [isFormNeeded]);

  return (
    <Page {...page} scrollRef={pageProps.ref} onBodyLayout={pageProps.onLayout}>
      {before}
      <View {...formProps} style={hasSections ? styles.sections : styles.fields}>
        {children}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  // Space for the label of the first field, which lies on the field's top border.
  fields: { gap: 12, paddingTop: 8 },
  sections: { gap: 24 },
});
