/*
 * Gives a new customer a starter guide and a list of key actions, and keeps the offers further on
 * from repeating them. An action is either a function or undefined, and the list is filtered by
 * that, so whatever is done or unavailable disappears. `FirstSteps` and `OtherOffers` read the
 * same first-use hook, which lets the second leave out what the first shows.
 */
import {
  Referrals,
  Rewards2,
  Sparkles,
  Stocks,
  TargetPrice,
} from '@frontend/design-system-mobile-illustrations';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { shouldAskForNotificationPermissionSelector } from '@frontend/notifications';
import { useInviteFriends, useReferrerData } from '@frontend/rewards-mobile';
import { useSelector } from 'react-redux';
import { useOptionalRoute, useRootNavigation } from '../../../base/navigation';
import { useAskForPush } from '../../../markets/priceAlerts';
import { useWatchlistBuilderUserInteraction } from '../../../markets/search';
import { DiscoverCardsSection } from '../../discoverCards';

import { SectionTitle } from '../list/SectionTitle';
import type { HomeFtueState } from './homeFtueState';
import { SmartListItem, SmartListSkeleton } from './SmartListItem';
import { StarterGuideCarousel } from './StarterGuideCarousel';
import { useTranslation } from './texts';
import { useFirstUseHome } from './useFirstUseHome';

/**
 * The order here is the order on screen. Each id is also a key of `actions`, the end of two text
 * keys and the key of a tracking name in `SmartListItem`, so a new one has to be added in all
 * these places.
 */
const KEY_ACTIONS = [
  { id: 'notifications', image: Stocks },
  { id: 'watchlist', image: Sparkles },
  { id: 'price-alert', image: TargetPrice },
  { id: 'trade', image: Rewards2 },
  { id: 'invite-friends', image: Referrals },
] as const;

/** One that is done, or not on offer, has no action. */
function useKeyActions() {
  const navigation = useRootNavigation();
  const askForPush = useAskForPush();
  const canAskForPush = useSelector(shouldAskForNotificationPermissionSelector);
  const hasWatchlist = useWatchlistBuilderUserInteraction().userInteractedWithWatchlistBuilder;
  const openSpinGame = useOptionalRoute('SpinGamePrimer');
  const referrer = useReferrerData();
  const referrerPlan = referrer.data?.defaultPlan;
  // Called even before the plan is known, since a hook may not be skipped; the result is used only
  // when there is a plan.
  const inviteFriends = useInviteFriends({ referrerPlan, trackingShareSource: 'Home' });
  // `price-alert` has no condition, so at least one action remains. `isLoading` covers the
  // referrer data alone, as the invitation is the one action that waits for it.
  return {
    isLoading: referrer.isLoading,
    actions: {
      notifications: canAskForPush ? askForPush : undefined,
      watchlist: hasWatchlist ? undefined : () => navigation.navigate('Watchlist'),
      'price-alert': () => navigation.navigate('PriceAlertModal'),
      trade: openSpinGame && (() => openSpinGame({ source: 'trade' })),
      'invite-friends': referrerPlan && inviteFriends,
    },
  };
}

function SmartList({ ftueState }: { ftueState: HomeFtueState }) {
  const { t } = useTranslation();
  const { actions, isLoading } = useKeyActions();
  // The skeleton follows the actions already known and holds a place for the invitation, which is
  // last in the order. Filtering does not narrow the type of `actions[id]`, hence the optional
  // call on press.
  return (
    <>
      <SectionTitle title={t('HOME.FTUE.KEY_ACTIONS.TITLE')} />
      <Layout gap={3} spacingHorizontal={5}>
        {KEY_ACTIONS.filter(({ id }) => actions[id]).map(({ id, image }) => (
          <SmartListItem
            key={id}
            homeFtueState={ftueState}
            image={image}
            itemId={id}
            onPress={() => void actions[id]?.()}
            textComponent={
              <Text tone="neutral" type="body3">
                {t(`HOME.FTUE.KEY_ACTIONS.TEXT.${id}`)}
              </Text>
            }
            title={t(`HOME.FTUE.KEY_ACTIONS.TITLE.${id}`)}
          />
        ))}
        {isLoading && <SmartListSkeleton />}
      </Layout>
    </>
  );
}

/** What a new customer can read and do beside their next step. */
export function FirstSteps() {
  const { ftueState, isShown } = useFirstUseHome();
  if (!isShown) return null;
  return (
    <>
      <StarterGuideCarousel ftueState={ftueState} />
      <SmartList ftueState={ftueState} />
    </>
  );
}

/**
 * The key actions above already lead to inviting friends and to the spin game.
 */
const IN_LIST = ['referrals', 'spinToWin'] as const;
/**
 * The loss protection card repeats the banner only in the step that has that banner. In a step
 * such as `fund` the card stays.
 */
const IN_LIST_AND_BANNER = [...IN_LIST, 'lossProtection'] as const;

/** Without what the first steps offer above. */
export function OtherOffers() {
  const { ftueState, isShown } = useFirstUseHome();
  const offered = ftueState === 'loss-protection' ? IN_LIST_AND_BANNER : IN_LIST;
  // Once the first steps are hidden nothing is left out, whatever the step.
  return <DiscoverCardsSection without={isShown ? offered : undefined} />;
}
