import { useIsVersionInBody } from '@/components/version-footer/VersionFooter';
import { useAppSelector } from '@/store';
import { selectHasPrimaryCare } from '@/store/slices/userDetails';

/** Padding for lists on the tabs of the home screen, so that the floating button does not cover their end. */
export function useFloatingButtonPadding() {
  const hasButton = useAppSelector(selectHasPrimaryCare);
  // The button has a fixed distance from the bottom of the screen. Without the version, the tab bar is lower and the
  // list needs more padding.
  const paddingBottom = useIsVersionInBody() ? 152 : 96;
  return hasButton ? { paddingBottom } : undefined;
}
