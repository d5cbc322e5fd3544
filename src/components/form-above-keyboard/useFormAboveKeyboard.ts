import { useRef } from 'react';
import { type LayoutChangeEvent, Platform, type ScrollView, TextInput, type View } from 'react-native';

/** Space (px) that stays visible below the focused field, for example for its error message. */
const spaceBelowField = 24;

type Input = ReturnType<typeof TextInput.State.currentlyFocusedInput>;

/** React Native for the web only has the older function. */
const focusedInput = (): Input | null =>
  Platform.OS === 'web'
    ? (TextInput.State.currentlyFocusedField() as unknown as Input | null)
    : TextInput.State.currentlyFocusedInput();

/** When the keyboard opens, scrolls the page so that the fields and the button below them stay visible. */
export function useFormAboveKeyboard() {
  const page = useRef<ScrollView>(null);
  const form = useRef<View>(null);
  const pageHeight = useRef(0);
  const formTop = useRef(0);

  function onPageLayout({ nativeEvent }: LayoutChangeEvent) {
    const { height } = nativeEvent.layout;
    // A smaller change of the height does not come from a keyboard.
    const hasKeyboardOpened = height < pageHeight.current - 100;
    pageHeight.current = height;
    // The form reports its new position only after this event, but within the same frame.
    if (hasKeyboardOpened) requestAnimationFrame(showField);
  }

  /** For a page with several forms: sets the position of the form that is in use. */
  function setFormTop(top: number) {
    formTop.current = top;
  }

  const showForm = () => page.current?.scrollTo({ y: formTop.current });

  /** Scrolls to the form. If the form is too long to fit above the keyboard, scrolls on to the focused field. */
  function showField() {
    const field = focusedInput();
    const body = page.current?.getNativeScrollRef?.();
    const fields = form.current;
    if (!field || !body || !fields) return showForm();
    body.measure((_x, _y, _width, visibleHeight) =>
      field.measureLayout(fields, (_left, top, _fieldWidth, height) => {
        const hidden = Math.max(0, top + height + spaceBelowField - visibleHeight);
        page.current?.scrollTo({ y: formTop.current + hidden });
      }),
    );
  }

  return {
    showForm,
    pageProps: { ref: page, onLayout: onPageLayout },
    formProps: {
      ref: form,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => setFormTop(nativeEvent.layout.y),
    },
    setFormTop,
  };
}
