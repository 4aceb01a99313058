/*
 * Hands the customer's identity to `monitoring` as a user and as tags, and remembers the last user
 * id to notice a change.
 */
import type { Identification } from '../settings/monitoringConfig';
import { monitoring } from './monitoring';

let lastUserId: string | undefined;

export function updateSentryIdentification(identification: Identification | undefined): void {
  if (!identification) return;
  const { userId, sessionId, userSegment, userIsVip, userCountry, domain, domainSlack } =
    identification;
  // The next customer's reports must not carry what the one before has done.
  if (lastUserId && lastUserId !== userId) monitoring.clearBreadcrumbs();
  lastUserId = userId;
  // Without a user id the session id takes its place. `id` comes last so that custom data can't
  // replace it.
  monitoring.setUser({ ...identification.customData, id: userId ?? sessionId });
  monitoring.setTags({
    explicitUserId: userId,
    sessionId,
    userSegment,
    userIsVip,
    userCountry,
    domainSlack,
    domain,
  });
}
