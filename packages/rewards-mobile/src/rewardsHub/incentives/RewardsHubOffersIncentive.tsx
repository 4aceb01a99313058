/*
 * Draws an incentive offer as the hub's large featured card. The plan is looked up by the item's
 * id; `useIncentiveCard` then supplies the texts, the end date and the press handler, while a
 * table by incentive type supplies the backdrop's accent and the picture. Progress is added below
 * the text for a customer who has joined.
 */
import {
  FloatingGift,
  FloatingShield,
  FloatingWallet,
  type IllustrationSource,
} from '@frontend/design-system-mobile-illustrations';
import { TransparentVideo } from '@frontend/design-system-ui-kit-mobile';
import type { IncentivePlan } from '@frontend/rewards-core';
import { ExpirationPill } from '../../components';
import { useIncentiveDetails } from '../../incentives/useUserIncentiveList';
import {
  HERO_HEIGHT,
  type HeroAccent,
  HeroBackdrop,
  pillStyles,
  RewardsHubCardBig,
} from '../cardBig';
import type { IncentiveItem, RewardsHubIncentiveType } from '../items/types';
import { PlanProgressBar } from './PlanProgressBar';
import { useIncentiveCard } from './useIncentiveCard';

const { RewardsHubCardBigComponent } = RewardsHubCardBig;

/**
 * `as const` keeps the accents as literal types; widened to string, they would not fit HeroAccent
 * in LOOKS.
 */
const MATCH = { accent: 'positive', picture: FloatingWallet } as const;
const GIFT = { accent: 'brand', picture: FloatingGift } as const;

/**
 * Hero takes the entry apart directly, so each type needs one, and the Record type makes the
 * compiler insist on it.
 */
const LOOKS: Record<RewardsHubIncentiveType, { accent: HeroAccent; picture: IllustrationSource }> =
  {
    depositMatch: MATCH,
    depositMatchLegacy: MATCH,
    generic: GIFT,
    lossProtection: { accent: 'info', picture: FloatingShield },
    tradeGet: GIFT,
    tradingCompetition: GIFT,
  };

function Hero({ plan, type }: { plan: IncentivePlan; type: RewardsHubIncentiveType }) {
  // `card` keeps the rest, of which `card.plan` is used below: the progress bar needs the plan in
  // its mapped form, not the one passed in as `plan`.
  const { title, body, buttonText, expiresAt, onPress, ...card } = useIncentiveCard(plan, type);
  const { accent, picture } = LOOKS[type];
  return (
    <RewardsHubCardBigComponent
      background={<HeroBackdrop accent={accent} />}
      body={body}
      buttonsProps={[
        {
          accessibilityLabel: `${buttonText}: ${title}`,
          emphasis: 'high',
          onPress,
          size: 'lg',
          text: buttonText,
          tone: 'neutral',
        },
      ]}
      height={HERO_HEIGHT}
      illustration={<TransparentVideo source={picture} width={188} />}
      pill={
        <ExpirationPill
          days={Number.POSITIVE_INFINITY}
          expiresAt={expiresAt}
          style={pillStyles.position}
        />
      }
      title={title}
    >
      <PlanProgressBar plan={card.plan} />
    </RewardsHubCardBigComponent>
  );
}

/** An offer as the hub's featured card. */
export function RewardsHubOffersIncentive({ hubItem }: { hubItem: IncentiveItem }) {
  // Hero is a component of its own because its hooks need a plan and must not be called
  // conditionally; it is mounted only once the plan is found.
  const { incentiveDetails: plan } = useIncentiveDetails(hubItem.id);
  return plan ? <Hero plan={plan} type={hubItem.type} /> : null;
}
