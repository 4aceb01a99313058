import type { Observable } from 'rxjs';

/** "denied" still lets the system show its prompt; "blocked" does not. */
export type PlatformPermission = 'granted' | 'denied' | 'blocked' | 'unavailable' | 'limited';

export interface TappedNotification {
  id: string;
  url?: string;
}

/** What the app asks of the operating system's push notifications. */
export interface PushSystem {
  /** How often the system shows its prompt before it takes a refusal as final. */
  getPromptLimit(): number;
  checkPermission(): Promise<PlatformPermission>;
  requestPermission(): Promise<PlatformPermission>;
  openSettings(): Promise<void>;
  /** Never prompts. */
  getDeviceToken(): Promise<string | undefined>;
  newDeviceTokens$: Observable<string>;
  getLastTap(): TappedNotification | undefined;
  taps$: Observable<TappedNotification>;
  /** Takes away what the system still lists. */
  dismissAll(): Promise<void>;
  /** Takes the number off the app's icon, which only the app itself can do. */
  clearBadge(): Promise<void>;
  /** Without this, a notification that arrives while the app is open is dropped. */
  showWhileOpen(): void;
}
