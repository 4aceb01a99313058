import { notificationLinks$ } from '@frontend/notifications';
import { merge } from 'rxjs';
import { platformLinks$ } from './platformLinks';

/** The links that arrive while the app runs. */
export const incomingLinks$ = merge(platformLinks$, notificationLinks$);
