import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { useFormAboveKeyboard } from '../form-above-keyboard/useFormAboveKeyboard';
import { Page, type PageProps } from './Page';

type Props = Omit<PageProps, 'ground' | 'scrolls' | 'scrollRef' | 'onBodyLayout'> & {
  /** Stands between the question and the fields. */
  before?: ReactNode;
  /** Scrolls to the fields as soon as they have to be filled in. */
  isFormNeeded?: boolean;
  /** The fields, one below the other. */
  children: ReactNode;
};

/** A page with fields: they and the button stay above the keyboard. */
export function FormPage({ before, isFormNeeded = false, children, ...page }: Props) {
  const { pageProps, formProps, showForm } = useFormAboveKeyboard();
  const scroll = useEffectEvent(showForm);
  useEffect(() => {
    if (isFormNeeded) scroll();
  }, [isFormNeeded]);

  return (
    <Page {...page} scrollRef={pageProps.ref} onBodyLayout={pageProps.onLayout}>
      {before}
      {/* The first label stands on its field's upper border. */}
      <View {...formProps} style={{ gap: 12, paddingTop: 8 }}>
        {children}
      </View>
    </Page>
  );
}
