/*
 * Shows a promotion for stock transfers above the broker list, if the content system has one. The
 * hook loads the dataset and selectPromotion reduces it to a text and a link, or null.
 */
import { Notification, type NotificationProps } from '@frontend/design-system-ui-kit-mobile';
import { useCmsDataset } from '@frontend/explore-content';
import { directOpenInAppBrowser } from '@frontend/linking';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useCmsConfig } from '../../../markets/markets';
import { useTranslation } from './texts';

interface PromotionRecord {
  copy?: { value?: string };
  url?: { value?: string };
}

/**
 * Only the first record counts, and it needs both a text and a link; with either missing or empty
 * the result is null, so no notice appears without a target for its button.
 */
function selectPromotion({ dataset: [first] }: { dataset: PromotionRecord[] }) {
  const copy = first?.copy?.value;
  const url = first?.url?.value;
  return copy && url ? { copy, url } : null;
}

export function useTransferInPromo() {
  const { baseUrl, locale, queryClient } = useCmsConfig();
  return useCmsDataset({
    params: { baseUrl, datasetName: 'acats_promo', locale },
    options: { select: selectPromotion },
    queryClient,
  });
}

/** What editors offer for a transfer; nothing where they offer nothing. */
export function TransferInPromoNotification(props: NotificationProps) {
  const { t } = useTranslation();
  const { data: promotion } = useTransferInPromo();
  if (!promotion) return null;
  function learnMore() {
    trackingPlan.elementClicked({
      elementId: 'acats-transfer-promo-learn-more',
      type: 'Button',
      displayedIn: 'acats-transfer-brokerage-select',
    });
    // Checked again because the narrowing by the early return above doesn't reach into a function
    // declaration.
    if (promotion) void directOpenInAppBrowser(promotion.url);
  }
  // The caller's props come last, so they win over the defaults here.
  return (
    <Notification
      buttonPropsList={[{ text: t('COMMON.LEARN_MORE'), onPress: learnMore }]}
      direction="inline"
      text={promotion.copy}
      tone="primary"
      {...props}
    />
  );
}
