/*
 * Provides the spin game’s cards for the rewards hub: big offers, a completed card, an error card
 * and a small row. `RewardsHubSpinToWinCard` picks the large card by the item’s kind, while the
 * small card handles the kinds itself and changes its texts and target. Game data comes from the
 * hub’s context, and the jackpot and the route to the primer screen come from one shared hook. A
 * press on an offer, a small card or a completed card is tracked first and then navigates.
 */
import { WarningCircle } from '@frontend/design-system-icons';
import { RocketMoon } from '@frontend/design-system-mobile-illustrations';
import { CircleIcon, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import {
  JACKPOT_AMOUNT,
  useRewardAmountFormatted,
  type useSpinGameHistory,
  useSpinJackpotText,
} from '@frontend/rewards-core';
import { useRewardsNavigation } from '../../navigation';
import { PrizeFan } from '../../spinGame/screens/PrizeFan';
import { HeroBackdrop, RewardsHubCardBig } from '../cardBig';
import { RewardsHubCardSmall, RewardsHubCarouselCard } from '../cards';
import type { RewardsHubItem } from '../items/types';
import { useRewardsHubContext } from '../RewardsHubContext';
import { CalendarCard } from './CalendarCard';
import { useTranslation } from './texts';

/**
 * Callers pass the translated text on the card, so the tracked name varies with language and
 * amount. The result is dropped, so navigation does not wait for tracking.
 */
const track = (ctaName: string) =>
  void trackingPlan.rewardsHubClicked({ hubComponent: 'Spin to win', ctaName });

/**
 * Shared by the big offers and the small card, so both show the same amount and report the same
 * source to the primer screen.
 */
export function useFtueCard(baseAsset: string | undefined) {
  const { navigateToSpinGamePrimerScreen } = useRewardsNavigation().spinToWin;
  return {
    formattedJackpot: useRewardAmountFormatted(baseAsset, JACKPOT_AMOUNT),
    // Wrapped so that the screen gets the source as its parameter and not the press event.
    handlePress: () => navigateToSpinGamePrimerScreen({ source: 'rewardsHub' }),
  };
}

interface OfferProps {
  /** Missing until the game is known. */
  baseAsset: string | undefined;
}

/**
 * The id selects the button and body texts. The title is the same for both offers, which is why it
 * always uses the `ftue` key.
 */
function SpinOfferCard({ id, baseAsset }: OfferProps & { id: 'ftue' | 'notTraded' }) {
  const { t } = useTranslation();
  const { formattedJackpot, handlePress } = useFtueCard(baseAsset);
  const text = t(`rewardsHub.spinGame.${id}.button`);
  const press = () => {
    track(text);
    handlePress();
  };
  return (
    <RewardsHubCardBig.RewardsHubCardBigComponent
      background={<HeroBackdrop />}
      body={t(`rewardsHub.spinGame.${id}.body`)}
      buttonsProps={[{ onPress: press, size: 'lg', text, tone: 'neutral' }]}
      illustration={<PrizeFan />}
      title={t('rewardsHub.spinGame.ftue.title', { amount: formattedJackpot })}
    />
  );
}

export const FtueCard = (props: OfferProps) => <SpinOfferCard {...props} id="ftue" />;
export const NotTradedCard = (props: OfferProps) => <SpinOfferCard {...props} id="notTraded" />;

/**
 * Takes no props and offers no action; it only tells that the section could not be shown.
 */
export function SpinToWinErrorCard() {
  const { t } = useTranslation();
  return (
    <RewardsHubCardBig>
      <RewardsHubCardBig.Container spacing={5}>
        <Layout align="center" gap={4}>
          <CircleIcon emphasis="low" icon={WarningCircle} size="lg" tone="neutral" />
          <Text textAlign="center" tone="neutral" type="body1">
            {t('rewardsHub.sectionError.body')}
          </Text>
        </Layout>
      </RewardsHubCardBig.Container>
    </RewardsHubCardBig>
  );
}

/**
 * The heading is returned beside `card`, not in it, because the carousel card calls it `heading`
 * and the small card calls it `title`. It also serves as the tracked name.
 */
function useCompletedCard() {
  const { t } = useTranslation();
  const jackpotAmount = useSpinJackpotText();
  const heading = t('rewardsHub.spinGame.completed.heading', { jackpotAmount });
  const { navigateToSpinGameCalendarScreen } = useRewardsNavigation().spinToWin;
  const onPress = () => {
    track(heading);
    navigateToSpinGameCalendarScreen();
  };
  return { t, heading, card: { illustration: RocketMoon, onPress, status: 'completed' } };
}

export function SpinToWinCarouselCompletedCard() {
  const { heading, card } = useCompletedCard();
  return <RewardsHubCarouselCard {...card} heading={heading} />;
}

export function SpinToWinSmallCompletedCard() {
  const { t, heading, card } = useCompletedCard();
  return (
    <RewardsHubCardSmall {...card} body={t('rewardsHub.spinGame.completed.body')} title={heading} />
  );
}

interface ItemProps {
  hubItem: RewardsHubItem;
}

/**
 * Returns a text key, not a text. An available spin wins over a time for the next one, and without
 * either the body is that of a completed game, which also covers data that has not loaded.
 */
function getCalendarBody({ isSpinAvailable, data }: ReturnType<typeof useSpinGameHistory>) {
  if (isSpinAvailable) return 'rewardsHub.spinGame.small.calendar.body.play';
  // After the spin of the last day there is none to wait for.
  return data?.nextSpinAt
    ? 'rewardsHub.spinGame.small.calendar.body.next'
    : 'rewardsHub.spinGame.completed.body';
}

/** A row among the offers, while something else is featured. */
export function SpinToWinSmallCard({ hubItem: { kind } }: ItemProps) {
  const { t } = useTranslation();
  const { spinGame } = useRewardsHubContext();
  const { navigateToSpinGameCalendarScreen } = useRewardsNavigation().spinToWin;
  const { formattedJackpot, handlePress } = useFtueCard(spinGame.data?.baseAsset);
  const isCalendar = kind === 'spinToWinCalendar';
  // Any kind other than `spinToWinNotTraded` falls back to the `ftue` texts; for a calendar item
  // this value goes unused.
  const offer = kind === 'spinToWinNotTraded' ? 'notTraded' : 'ftue';
  const title = isCalendar
    ? t('rewardsHub.spinGame.small.calendar.title')
    : t('rewardsHub.spinGame.ftue.title', { amount: formattedJackpot });
  const press = () => {
    track(title);
    // A calendar item opens the calendar screen, while the two offers lead to the primer screen.
    if (isCalendar) navigateToSpinGameCalendarScreen();
    else handlePress();
  };
  return (
    <RewardsHubCardSmall
      body={t(isCalendar ? getCalendarBody(spinGame) : `rewardsHub.spinGame.${offer}.body`)}
      illustration={RocketMoon}
      onPress={press}
      title={title}
    />
  );
}

/** The large card of each kind; nothing for an item that is none of the game’s. */
export function RewardsHubSpinToWinCard({ hubItem: { kind } }: ItemProps) {
  // May be undefined while the game is unknown. The offers accept a missing base asset, and
  // `CalendarCard` reads the context itself and renders nothing without data.
  const { data } = useRewardsHubContext().spinGame;
  switch (kind) {
    case 'spinToWinNotTraded':
      return <NotTradedCard baseAsset={data?.baseAsset} />;
    case 'spinToWinCalendar':
      return <CalendarCard />;
    case 'spinToWinFtue':
      return <FtueCard baseAsset={data?.baseAsset} />;
    // A completed game uses the carousel card here, the one kind in this switch that does not get
    // a big card.
    case 'spinToWinCompleted':
      return <SpinToWinCarouselCompletedCard />;
    case 'spinToWinError':
      return <SpinToWinErrorCard />;
    default:
      return null;
  }
}
