import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFormAboveKeyboard } from '../form-above-keyboard/useFormAboveKeyboard';
import { Page, type PageProps } from './Page';

type Props = Omit<PageProps, 'ground' | 'scrolls' | 'scrollRef' | 'onBodyLayout'> & {
  /** Stands between the question and the fields. */
  before?: ReactNode;
  /** Scrolls to the fields as soon as they have to be filled in. */
  isFormNeeded?: boolean;
  /** The form is made of questions, each with a title and fields of its own. */
  hasSections?: boolean;
  /** The fields, one below the other. */
  children: ReactNode;
};

/** A page with fields: they and the button stay above the keyboard. */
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
  // The first label stands on its field's upper border.
  fields: { gap: 12, paddingTop: 8 },
  sections: { gap: 24 },
});
