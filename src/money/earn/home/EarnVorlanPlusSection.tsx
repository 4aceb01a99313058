/*
 * Shows a card that offers the membership, with one button that opens the plans and another that
 * dismisses the card. The section gathers the conditions from several hooks and draws nothing
 * unless all of them hold; the card itself only displays texts and reports presses through its two
 * callbacks.
 */
import { Close } from '@frontend/design-system-icons';
import { Button, Container, IconButton, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAutoEarnEligibility, useIsOnlyEligibleForBaseRewards } from '@frontend/earn-sdk';
import { useDismissibles } from '@frontend/messaging';
import { useOptionalRoute } from '../../../base/navigation';
import { useVorlanPlusVisibility, VorlanPlusSvgIcon } from '../../../customer/membershipStatus';

import { useTranslation } from './texts';

/**
 * The key under which the dismissal is remembered. With another value, the card would come back
 * for those who have dismissed it.
 */
const DISMISSIBLE_ID = 'vorlan-plus-earn-card';

interface VorlanPlusEarnCardProps {
  onOpen: () => void;
  onDismiss: () => void;
}

const VorlanPlusEarnCard = ({ onOpen, onDismiss }: VorlanPlusEarnCardProps) => {
  const { t } = useTranslation();
  return (
    <Container spacingHorizontal={5}>
      <Layout gap={4} horizontal>
        <VorlanPlusSvgIcon size="lg" />
        <Layout align="start" flex gap={4}>
          <Layout gap={1}>
            <Text type="label1">{t('EARN.VORLAN_PLUS.TITLE')}</Text>
            <Text tone="neutral" type="body2">
              {t('EARN.VORLAN_PLUS.BODY')}
            </Text>
          </Layout>
          <Button emphasis="medium" onPress={onOpen} size="sm" text={t('EARN.VORLAN_PLUS.CTA')} />
        </Layout>
        <IconButton
          accessibilityLabel={t('EARN.VORLAN_PLUS.DISMISS')}
          icon={Close}
          onPress={onDismiss}
          size="sm"
          tone="neutral"
        />
      </Layout>
    </Container>
  );
};

/** The membership, for somebody whose only way to earn it would improve. */
export function EarnVorlanPlusSection() {
  // May be missing, in which case the whole section is left out, since its button would lead
  // nowhere.
  const openPlans = useOptionalRoute('SubscriptionPlans');
  // An id with no entry in the map counts as not dismissed. The card goes away once the map holds
  // the id.
  const { dismissedMap, dismiss } = useDismissibles();
  const { isBaseRewardsAutoEarnAvailable } = useAutoEarnEligibility();
  const { isOnlyEligibleForBaseRewards } = useIsOnlyEligibleForBaseRewards();
  const { shouldShowSubscriptionUpsell } = useVorlanPlusVisibility();
  // One condition that fails is enough to hide the card, for instance a customer who is eligible
  // for more than the base rewards.
  const isOffered =
    !dismissedMap[DISMISSIBLE_ID] &&
    isBaseRewardsAutoEarnAvailable &&
    shouldShowSubscriptionUpsell &&
    isOnlyEligibleForBaseRewards;
  if (!isOffered || !openPlans) return null;
  return (
    <Layout spacingTop={5}>
      <VorlanPlusEarnCard
        onDismiss={() => dismiss(DISMISSIBLE_ID)}
        onOpen={() => openPlans(undefined)}
      />
    </Layout>
  );
}
