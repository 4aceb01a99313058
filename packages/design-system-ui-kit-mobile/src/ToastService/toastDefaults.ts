import { CheckSmall, CloseSmall, Warning } from '@frontend/design-system-icons';
import type { NotificationTone } from '../Notification';
import type { IconSource } from '../primitives';

/** Where a toast comes to rest, in points from where it sets out. */
export const DEFAULT_OFFSET = -25;

/** How long a toast stays, in milliseconds: longer when the customer can close it. */
export const DEFAULT_TIMEOUT = 3000;
export const CLOSABLE_TIMEOUT = 10_000;

export const DEFAULT_ICON: Partial<Record<NotificationTone, IconSource>> = {
  primary: CheckSmall,
  positive: CheckSmall,
  negative: CloseSmall,
  warning: Warning,
};
