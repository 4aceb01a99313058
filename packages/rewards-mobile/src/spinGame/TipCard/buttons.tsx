/*
 * Builds the call-to-action button for each tip card id. TipButton does the shared part: it finds
 * the text by id and, on a press, reports first and acts second. The exported buttons supply the
 * id and the action, mostly a navigation call, with values from props or the store. Where the
 * action ends the game, a button marks it through useLeaveAfterAction, and the next focus on this
 * screen then goes back.
 */
import { quoteSelector } from '@frontend/app-core';
import { Button, type ButtonProps } from '@frontend/design-system-ui-kit-mobile';
import { directOpenInAppBrowser } from '@frontend/linking';
import type { ReferrerPlan } from '@frontend/rewards-core';
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useRewardsNavigation } from '../../navigation';
import { useInviteFriends } from '../../referrals/sharing';
import { useTranslation } from '../texts';
import { ARTICLES_MAP, isArticleId } from './articles';
import type { TipCardId } from './getTipCardName';

interface ActionProps {
  onTrackPress: () => void;
}

interface TipButtonProps extends ActionProps, Pick<ButtonProps, 'size' | 'tone'> {
  /**
   * Also picks the text: 'twoFa' reads spinGame.tipCard.twoFa.cta, so a new id needs a text under
   * its own key.
   */
  id: TipCardId;
  onPress: () => void;
}

function TipButton({ id, onTrackPress, onPress, size = 'lg', tone = 'primary' }: TipButtonProps) {
  const { t } = useTranslation();
  // Neither call passes the press event on, so a navigation function can be handed over as onPress
  // without taking the event for its parameters.
  const press = () => {
    onTrackPress();
    onPress();
  };
  return <Button onPress={press} size={size} text={t(`spinGame.tipCard.${id}.cta`)} tone={tone} />;
}

/** Marks an action after which the game is over: whoever comes back from it passes this screen by. */
function useLeaveAfterAction(): () => void {
  const { addListener, goBack } = useRewardsNavigation();
  // A ref, because the focus listener must see the latest value without subscribing again, and
  // nothing drawn depends on it.
  const hasActed = useRef(false);
  useEffect(
    () =>
      addListener('focus', () => {
        // A focus before any action does nothing, as the mark is still unset.
        if (hasActed.current) goBack();
      }),
    [addListener, goBack],
  );
  // To be called before navigating or sharing, so that the mark already stands when focus returns.
  return () => {
    hasActed.current = true;
  };
}

export const EndGameButton = (props: ActionProps) => (
  <TipButton
    {...props}
    id="endGame"
    onPress={useRewardsNavigation().goBack}
    size="xl"
    tone={undefined}
  />
);

export function SponsorshipCoinButton({
  asset,
  onTrackPress,
}: ActionProps & { asset: string | undefined }) {
  const { navigateToAirdropDetails } = useRewardsNavigation().spinToWin;
  // Without an asset a press neither reports nor navigates, as both handlers check it.
  return (
    <TipButton
      id="sponsorshipCoin"
      onPress={() => asset && navigateToAirdropDetails({ assetName: asset })}
      onTrackPress={() => asset && onTrackPress()}
      tone={undefined}
    />
  );
}

export const VorlanPlusButton = (props: ActionProps) => (
  <TipButton
    {...props}
    id="vorlanPlus"
    onPress={useRewardsNavigation().spinToWin.navigateToSubscriptionPlansJoin}
  />
);

export function ReferFriendButton({
  referrerPlan,
  ...props
}: ActionProps & { referrerPlan: ReferrerPlan | undefined }) {
  const markAction = useLeaveAfterAction();
  const invite = useInviteFriends({ referrerPlan, trackingShareSource: 'spinToWinTipCard' });
  // The invitation is not awaited, and the mark stays whatever comes of it.
  const press = () => {
    markAction();
    void invite();
  };
  return <TipButton {...props} id="referFriend" onPress={press} />;
}

export function RecurringBuyButton({ assetWon, ...props }: ActionProps & { assetWon: string }) {
  const { navigateToRecurringBuyOrder } = useRewardsNavigation().spinToWin;
  // The quote currency from the store is what gets spent; the coin just won is what gets bought.
  const spendAsset = useSelector(quoteSelector);
  return (
    <TipButton
      {...props}
      id="recurringBuy"
      onPress={() => navigateToRecurringBuyOrder({ spendAsset, asset: assetWon })}
    />
  );
}

export const TwoFaButton = (props: ActionProps) => (
  <TipButton
    {...props}
    id="twoFa"
    onPress={useRewardsNavigation().spinToWin.navigateToTfaPromotion}
  />
);

export function VorlanPayButton({
  isBixoPayFtueRequired,
  ...props
}: ActionProps & { isBixoPayFtueRequired: boolean }) {
  const { navigateToBixoPayFtueIntro, navigateToBixoSend } = useRewardsNavigation().spinToWin;
  const markAction = useLeaveAfterAction();
  function press() {
    // Returns before the mark, so coming back from sending stays on the tip card, while coming
    // back from the introduction leaves it.
    if (!isBixoPayFtueRequired) return navigateToBixoSend();
    markAction();
    navigateToBixoPayFtueIntro();
  }
  return <TipButton {...props} id="vorlanPay" onPress={press} />;
}

export const CustomOrderButton = (props: ActionProps) => (
  <TipButton
    {...props}
    id="customOrder"
    onPress={useRewardsNavigation().spinToWin.navigateToCustomOrderIntro}
  />
);

export const WatchlistButton = (props: ActionProps) => (
  <TipButton
    {...props}
    id="watchlist"
    onPress={useRewardsNavigation().spinToWin.navigateToWatchlist}
  />
);

interface DustSweeperButtonProps extends ActionProps {
  dustBalances: unknown;
  cooldownExpirationTime: number | undefined;
}

export function DustSweeperButton({
  dustBalances,
  cooldownExpirationTime,
  onTrackPress,
}: DustSweeperButtonProps) {
  const { navigateToDustSweepingSheet } = useRewardsNavigation().spinToWin;
  const dispatch = useDispatch();
  const markAction = useLeaveAfterAction();
  function press() {
    // Stops before the mark; otherwise a later focus would close the screen though nothing had
    // been opened. The tracking handler checks the same value, so such a press is not counted
    // either.
    if (!dustBalances) return;
    markAction();
    navigateToDustSweepingSheet({ dustBalances, cooldownExpirationTime }, { dispatch });
  }
  return (
    <TipButton
      id="dustsweeper"
      onPress={press}
      onTrackPress={() => dustBalances && onTrackPress()}
    />
  );
}

export function PriceAlertButton({ asset, ...props }: ActionProps & { asset: string }) {
  const { navigateToPriceAlertCreation } = useRewardsNavigation().spinToWin;
  const quote = useSelector(quoteSelector);
  return (
    <TipButton
      {...props}
      id="priceAlert"
      onPress={() =>
        navigateToPriceAlertCreation({ asset, quote, navigateOnClose: 'ManageAlerts' })
      }
    />
  );
}

/** Nothing for an article that this version of the app lacks. */
export function ArticleButton({
  articleId,
  ...props
}: ActionProps & { articleId: string | undefined }) {
  const { goBack } = useRewardsNavigation();
  // Comes after the hook above, so the hook order stays the same whether or not the article is
  // known.
  if (!isArticleId(articleId)) return null;
  const press = () => {
    // Opening is not awaited: the screen leaves at once, and closing the browser does not lead
    // back to the tip.
    void directOpenInAppBrowser(ARTICLES_MAP[articleId].url);
    goBack();
  };
  return <TipButton {...props} id="article" onPress={press} />;
}
