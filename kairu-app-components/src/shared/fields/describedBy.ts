import { Platform } from 'react-native';

/** Ties a message to its field, so that a screen reader tells both. */
export const describedBy = (messageId: string, message?: string) =>
  Platform.OS === 'web' ? { 'aria-describedby': messageId } : { accessibilityHint: message };
