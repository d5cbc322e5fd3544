import { Platform } from 'react-native';

/** Links a message to its field, so that screen readers read both. */
export const describedBy = (messageId: string, message?: string) =>
  Platform.OS === 'web' ? { 'aria-describedby': messageId } : { accessibilityHint: message };
