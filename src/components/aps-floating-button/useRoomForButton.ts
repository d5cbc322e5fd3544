import { useScrollsVersion } from '@/components/version-footer/VersionFooter';
import { useAppSelector } from '@/store';
import { selectHasPrimaryCare } from '@/store/slices/userDetails';

/** For lists on the tabs of the home: their end must not lie below the floating button. */
export function useRoomForButton() {
  const hasButton = useAppSelector(selectHasPrimaryCare);
  // The button keeps its distance from the edge of the screen, above a tab bar that is lower without the version.
  const room = useScrollsVersion() ? 152 : 96;
  return hasButton ? { paddingBottom: room } : undefined;
}
