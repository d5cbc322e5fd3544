import { useAppSelector } from '@/store';
import { selectHasPrimaryCare } from '@/store/slices/userDetails';

const room = { paddingBottom: 96 };

/** For lists on the tabs of the home: their end must not lie below the floating button. */
export const useRoomForButton = () => (useAppSelector(selectHasPrimaryCare) ? room : undefined);
