import { useRef } from 'react';
import { type LayoutChangeEvent, Platform, type ScrollView, TextInput, type View } from 'react-native';

/** For what stands below a field, such as what is wrong with it. */
const roomBelowField = 24;

type Input = ReturnType<typeof TextInput.State.currentlyFocusedInput>;

/** Browsers know it by its older name only. */
const focusedInput = (): Input | null =>
  Platform.OS === 'web'
    ? (TextInput.State.currentlyFocusedField() as unknown as Input | null)
    : TextInput.State.currentlyFocusedInput();

/** When the keyboard opens, scrolls the page so that the fields and the button below them stay in sight. */
export function useFormAboveKeyboard() {
  const page = useRef<ScrollView>(null);
  const form = useRef<View>(null);
  const pageHeight = useRef(0);
  const formTop = useRef(0);

  function onPageLayout({ nativeEvent }: LayoutChangeEvent) {
    const { height } = nativeEvent.layout;
    const hasKeyboardCome = height < pageHeight.current - 100;
    pageHeight.current = height;
    // The form's new position is reported in the same frame.
    if (hasKeyboardCome) requestAnimationFrame(showField);
  }

  /** For a page with several forms: where the one begins that is filled in now. */
  function aimAt(top: number) {
    formTop.current = top;
  }

  const showForm = () => page.current?.scrollTo({ y: formTop.current });

  /** A long form does not fit above the keyboard: then the field counts that she has tapped. */
  function showField() {
    const field = focusedInput();
    const body = page.current?.getNativeScrollRef?.();
    const fields = form.current;
    if (!field || !body || !fields) return showForm();
    body.measure((_x, _y, _width, room) =>
      field.measureLayout(fields, (_left, top, _fieldWidth, height) => {
        const hidden = Math.max(0, top + height + roomBelowField - room);
        page.current?.scrollTo({ y: formTop.current + hidden });
      }),
    );
  }

  return {
    showForm,
    pageProps: { ref: page, onLayout: onPageLayout },
    formProps: {
      ref: form,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => aimAt(nativeEvent.layout.y),
    },
    aimAt,
  };
}
