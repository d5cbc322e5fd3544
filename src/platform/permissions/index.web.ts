import type { PermissionAnswer, Permissions } from './types';

/** Browsers ask automatically when a page uses the camera or the position. */
export const { checkPermission, requestPermissions, requestNotices }: Permissions = {
  checkPermission: async () => 'unavailable',
  requestNotices: async () => 'unavailable',
  requestPermissions: async (names) =>
    Object.fromEntries(names.map((name) => [name, 'unavailable'])) as Record<
      (typeof names)[number],
      PermissionAnswer
    >,
};
