import { Container, ListItem, Text } from '@frontend/design-system-ui-kit-mobile';
import { usePercentFormatter } from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import { CardIcon } from '../../components/CardIcon';
import { GoldenText, useOpenSubscriptionPlan } from '../../customer/membershipStatus';

import { Trans } from './texts';

interface VorlanPlusItemUpsellProps {
  /** "notEnrolled", or how far the customer is with the match. */
  depositMatchStatus: string;
  /** Both rates are fractions: 0.01 is 1 %. */
  flatRatePercentage: number;
  /** What the membership adds; 0 when that is nothing. */
  vorlanPlusBoostPercentage: number;
  isSubscriptionActive: boolean;
}

/** Sells the membership's higher match, or tells a member what it adds. */
export function VorlanPlusItemUpsell({
  depositMatchStatus,
  flatRatePercentage,
  vorlanPlusBoostPercentage,
  isSubscriptionActive,
}: VorlanPlusItemUpsellProps) {
  const { hasActiveSubscriptionPlan, hasNoSubscriptionOffer, openSubscriptionPlan } =
    useOpenSubscriptionPlan();
  const formatPercent = usePercentFormatter({ decimals: 'flex' });
  // Once joined, the match keeps the rate of that day.
  const isMember =
    depositMatchStatus === 'notEnrolled' ? hasActiveSubscriptionPlan : isSubscriptionActive;
  if (vorlanPlusBoostPercentage === 0 || (!isMember && hasNoSubscriptionOffer)) return null;

  const rate = isMember
    ? vorlanPlusBoostPercentage
    : Decimal.add(flatRatePercentage, vorlanPlusBoostPercentage).toNumber();
  const state = isMember ? 'ACTIVE' : 'INACTIVE';
  return (
    <Container paddingSize="none">
      <ListItem
        icon={<CardIcon iconName="VorlanPlus" size={24} />}
        onPress={isMember ? undefined : openSubscriptionPlan}
        showNavigationHint={!isMember}
        spacingHorizontal={5}
      >
        <ListItem.Left>
          <Text type="body1">
            <Trans
              components={{ Color: <GoldenText type="label1" /> }}
              i18nKey={`DEPOSIT_MATCH_EXPERIMENT.VORLAN_PLUS_UPSELL.TITLE.SUBSCRIPTION_${state}`}
              values={{ percentage: formatPercent(rate) }}
            />
          </Text>
        </ListItem.Left>
      </ListItem>
    </Container>
  );
}
