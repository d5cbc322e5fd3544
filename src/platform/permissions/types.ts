export type PermissionName = 'camera' | 'microphone' | 'storage' | 'location' | 'coarseLocation' | 'tracking';

/**
 * "denied": the app can ask again. "blocked": only the system's settings can change it. "unavailable": this device
 * has no such permission, so nothing is forbidden.
 */
export type PermissionAnswer = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export type Permissions = {
  checkPermission(name: PermissionName): Promise<PermissionAnswer>;
  /** Asks for all permissions, one after the other. Permissions that are already decided are not requested again. */
  requestPermissions<Name extends PermissionName>(names: Name[]): Promise<Record<Name, PermissionAnswer>>;
  /** Asks whether the app may show notices, unless that is already decided. */
  requestNotices(): Promise<PermissionAnswer>;
};
