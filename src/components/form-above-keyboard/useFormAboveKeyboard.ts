import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** The keyboard takes half of a small phone: the other half then shows the fields and the button below them. */
export function useFormAboveKeyboard() {
  const page = useRef<ScrollView>(null);
  const pageHeight = useRef(0);
  const formTop = useRef(0);

  function onPageLayout({ nativeEvent }: LayoutChangeEvent) {
    const { height } = nativeEvent.layout;
    const hasKeyboardCome = height < pageHeight.current - 100;
    pageHeight.current = height;
    // The form finds its new place in the same moment.
    if (hasKeyboardCome) requestAnimationFrame(() => page.current?.scrollTo({ y: formTop.current }));
  }

  return {
    pageProps: { ref: page, onLayout: onPageLayout },
    onFormLayout({ nativeEvent }: LayoutChangeEvent) {
      formTop.current = nativeEvent.layout.y;
    },
  };
}
