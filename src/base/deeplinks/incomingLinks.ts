import { notificationLinks$ } from '@frontend/notifications';
import { filter, merge } from 'rxjs';
import { platformLinks$ } from './platformLinks';

/** On Android, a provider's page ends in a link too. It must not displace one that awaits the sign-in. */
const PROVIDER_ANSWER = /^[\w.]+:(\/\/provider\b|\/identity\?)/;

/** The links that arrive while the app runs. */
export const incomingLinks$ = merge(platformLinks$, notificationLinks$).pipe(
  filter((link) => !PROVIDER_ANSWER.test(link)),
);
