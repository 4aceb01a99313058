import type { Identification } from '../settings/monitoringConfig';
import { monitoring } from './monitoring';

export function updateSentryIdentification(identification: Identification | undefined): void {
  if (!identification) return;
  const { userId, sessionId, userSegment, userIsVip, userCountry, domain, domainSlack } =
    identification;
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
