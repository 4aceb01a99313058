import { logger } from './logger';
import { pushSystem } from './pushSystem';
import type { PlatformPermission } from './types';
import { VorlanNotificationsModule } from './VorlanNotificationsModule';

export type NotificationPermissionStatus = 'ALLOWED' | 'NOT_SET' | 'BLOCKED' | 'SNOOZED';

/** Whether the system would still show its own prompt after that many refusals. */
export const doesOSDisplayNativePopup = (timesDenied: number): boolean =>
  timesDenied < pushSystem.getPromptLimit();

/** Whether the system asks for the permission at all: iOS does, and Android from version 13. */
export const doesSupportAndroidNotificationPermission = (): boolean => doesOSDisplayNativePopup(0);

export class NotificationsService {
  timesDeniedNativeNotificationPermission = 0;

  /** Where no prompt can be shown it opens the settings, and does not wait for the way back. */
  async requestNotificationsPermission(timesDenied: number): Promise<NotificationPermissionStatus> {
    const permission = await pushSystem.checkPermission();
    this.timesDeniedNativeNotificationPermission = timesDenied;
    if (permission === 'granted') return 'ALLOWED';
    if (permission === 'denied' && doesOSDisplayNativePopup(timesDenied)) {
      return this.convertNotificationPermissionToStatus(await pushSystem.requestPermission());
    }
    pushSystem.openSettings().catch((error) => logger.warn('The settings did not open', { error }));
    return this.convertNotificationPermissionToStatus(permission);
  }

  convertNotificationPermissionToStatus(
    permission: PlatformPermission,
  ): NotificationPermissionStatus {
    const canPrompt = doesOSDisplayNativePopup(this.timesDeniedNativeNotificationPermission);
    const statuses: Record<PlatformPermission, NotificationPermissionStatus> = {
      granted: 'ALLOWED',
      unavailable: 'NOT_SET',
      denied: canPrompt ? 'NOT_SET' : 'BLOCKED',
      blocked: 'BLOCKED',
      limited: 'BLOCKED',
    };
    return statuses[permission];
  }

  /** Never prompts. */
  async getSystemNotificationsStatus(): Promise<NotificationPermissionStatus> {
    return this.convertNotificationPermissionToStatus(await pushSystem.checkPermission());
  }

  async refreshDeviceToken(): Promise<void> {
    await VorlanNotificationsModule.refreshDeviceToken();
  }
}

export const notificationsService = new NotificationsService();

/** A permission is taken back only there. */
export const openNotificationSettings = (): Promise<void> => pushSystem.openSettings();
