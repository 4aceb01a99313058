/*
 * Draws the loyalty entry of the hub as a single row that opens the loyalty programme. The title
 * tells the number of points once the programme is released and there are some; otherwise it is a
 * general one.
 */
import { Zuvazudivir as LoyaltyPoints } from '@frontend/design-system-icons';
import {
  CircleIcon,
  Container,
  Layout,
  ListItem,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useFormattedInteger } from '@frontend/formatting-core';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useLoyaltyReleaseStage } from '@frontend/rewards-core';
import { useTranslation } from '../../loyalty/texts';
import { useLoyaltyData } from '../../loyalty/useLoyaltyData';
import { useRewardsNavigation } from '../../navigation';

/** The customer's points, which lead to the loyalty programme. */
export function RewardsHubLoyaltyCard() {
  const { t } = useTranslation();
  const { navigateToLoyalty } = useRewardsNavigation().loyalty;
  // Until there is data, the points are 0 and `releasePlan` is undefined, so the card can be drawn
  // at once.
  const { releasePlan, currentPoints = 0 } = useLoyaltyData().data ?? {};
  const { isReleased } = useLoyaltyReleaseStage({ stageType: 'initial', releasePlan });
  // Points held before the release are treated as 0, which leaves the number out of the title. The
  // "coming soon" line needs a known release plan, so missing data gets the ordinary body.
  const count = isReleased ? currentPoints : 0;
  const points = useFormattedInteger(count);
  // `count` is the bare number and `points` the formatted text of the same value.
  const title = count > 0 ? t('loyalty.hub.points', { count, points }) : t('loyalty.hub.title');
  return (
    <Container paddingSize="none">
      <ListItem
        icon={<CircleIcon emphasis="low" icon={LoyaltyPoints} size="sm" tone="brand" />}
        onPress={() => {
          void trackingPlan.rewardsHubClicked({ hubComponent: 'Loyalty', ctaName: title });
          navigateToLoyalty();
        }}
        showNavigationHint
        spacingHorizontal={5}
        verticalPaddingSize="xl"
      >
        <Layout flex gap={1}>
          <Text type="label2">{title}</Text>
          <Text tone="neutral" type="body3">
            {t(releasePlan && !isReleased ? 'loyalty.hub.comingSoon' : 'loyalty.hub.body')}
          </Text>
        </Layout>
      </ListItem>
    </Container>
  );
}
