import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** When the keyboard opens, scrolls the page so that the fields and the button below them stay in sight. */
export function useFormAboveKeyboard() {
  const page = useRef<ScrollView>(null);
  const pageHeight = useRef(0);
  const formTop = useRef(0);

  function onPageLayout({ nativeEvent }: LayoutChangeEvent) {
    const { height } = nativeEvent.layout;
    const hasKeyboardCome = height < pageHeight.current - 100;
    pageHeight.current = height;
    // The form's new position is reported in the same frame.
    if (hasKeyboardCome) requestAnimationFrame(showForm);
  }

  /** For a page with several forms: where the one begins that is filled in now. */
  function aimAt(top: number) {
    formTop.current = top;
  }

  const showForm = () => page.current?.scrollTo({ y: formTop.current });

  return {
    showForm,
    pageProps: { ref: page, onLayout: onPageLayout },
    onFormLayout: ({ nativeEvent }: LayoutChangeEvent) => aimAt(nativeEvent.layout.y),
    aimAt,
  };
}
