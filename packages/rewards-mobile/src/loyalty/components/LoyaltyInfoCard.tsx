/*
 * Shows an info card whose texts come from the CMS, and stores that the customer closed it.
 */
import { Notification } from '@frontend/design-system-ui-kit-mobile';
import type { LoyaltyInfoCardData } from '@frontend/rewards-core';
import { type StoredValue, useStoredValue } from '@frontend/storage';
import { type CmsTextValues, fillCmsText } from '../../components';

interface LoyaltyInfoCardProps {
  infoCard: LoyaltyInfoCardData | undefined;
  /** Remembers that the card was closed. */
  storageKey: StoredValue<boolean>;
  values?: CmsTextValues;
}

/** Stays closed, unless editors make it one that can't be closed. */
export function LoyaltyInfoCard({ infoCard, storageKey, values }: LoyaltyInfoCardProps) {
  const [isDismissed, setIsDismissed] = useStoredValue(storageKey);
  // The stored flag counts only while the card is dismissible. It isn't cleared otherwise, so a
  // card that becomes dismissible again is hidden at once for whoever closed it earlier.
  if (!infoCard || (isDismissed && infoCard.dismissible)) return null;
  return (
    <Notification
      onClose={infoCard.dismissible ? () => setIsDismissed(true) : undefined}
      size="sm"
      text={fillCmsText(infoCard.description, values)}
      title={fillCmsText(infoCard.title, values)}
      tone="neutral"
    />
  );
}
