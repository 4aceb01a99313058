/*
 * Shows a sentence with a pressable link that offers to pay by bank or to link one, and reports
 * its display and its press to analytics. The variant picks a text key together with its two event
 * names, and both events share one payload.
 */
import { Text } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useEffect, useMemo } from 'react';
import { useAnalyticsFlowId } from '../context';
import { Trans } from './texts';

/**
 * The const assertion keeps the event names literal, so that they can index trackingPlan.
 */
const PAY_WITH_BANK = {
  text: 'PTL.INPUT.INFO.ACH_PAY_WITH',
  displayed: 'ctsNotEnoughFundsPlaidDisplayed',
  pressed: 'ctsNotEnoughFundsPlaidPressed',
} as const;

const LINK_BANK = {
  text: 'PTL.INPUT.INFO.ACH_LINK_BANK',
  displayed: 'ctsNotEnoughFundsPlaidLinkDisplayed',
  pressed: 'ctsNotEnoughFundsPlaidLinkPressed',
} as const;

interface PlaidCtaNoteProps {
  /** "selectPlaid" offers a bank that is linked already; any other offers to link one. */
  variant: string;
  values?: Record<string, string>;
  onAction: () => void;
  receiveAsset?: string;
  spendAsset?: string;
  scheduledOrderType?: string;
}

export function PlaidCtaNote({
  variant,
  values,
  onAction,
  receiveAsset,
  spendAsset,
  scheduledOrderType: orderType,
}: PlaidCtaNoteProps) {
  const { flowId } = useAnalyticsFlowId();
  const offer = variant === 'selectPlaid' ? PAY_WITH_BANK : LINK_BANK;
  // Memoized because the effect below depends on the object's identity: a new object on each
  // render would report the display again. A missing or empty flow id or asset gives undefined,
  // and then no event is sent.
  const tracked = useMemo(
    () =>
      flowId && receiveAsset && spendAsset
        ? { flowId, receiveAsset, spendAsset, orderType, authenticated: true }
        : undefined,
    [flowId, receiveAsset, spendAsset, orderType],
  );
  // Reports again when the offer or a tracked value changes, not on a plain re-render.
  useEffect(() => {
    if (tracked) trackingPlan[offer.displayed](tracked);
  }, [offer, tracked]);

  // The action runs even when there is nothing to track.
  function onPress() {
    onAction();
    if (tracked) trackingPlan[offer.pressed](tracked);
  }

  const Link = <Text accessibilityRole="link" onPress={onPress} tone="brand" type="label2" />;
  return (
    <Text textAlign="center" tone="neutral" type="body2">
      <Trans components={{ Link }} i18nKey={offer.text} values={values} />
    </Text>
  );
}
