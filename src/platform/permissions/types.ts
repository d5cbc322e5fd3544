export type PermissionName = 'camera' | 'microphone' | 'storage' | 'location' | 'coarseLocation' | 'tracking';

/**
 * "denied" can still be asked for, "blocked" only be changed in the system's settings. "unavailable":
 * this device has no such permission to give, so nothing stands in the way.
 */
export type PermissionAnswer = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export type Permissions = {
  checkPermission(name: PermissionName): Promise<PermissionAnswer>;
  /** Asks for all of them, one question after the other; those already decided are not asked again. */
  requestPermissions<Name extends PermissionName>(names: Name[]): Promise<Record<Name, PermissionAnswer>>;
  /** Asks whether the app may show notices, unless that is decided. */
  requestNotices(): Promise<PermissionAnswer>;
};
