/*
 * Shows one tip after a spin, as a card with a badge, a title and a button. `TipCard` draws
 * nothing without an id; otherwise `Tip` reports the card as displayed, `Title` picks the words,
 * and `BUTTONS` picks the button by the same id. Presses are reported through `onTrackPress`,
 * which is handed to the button.
 */
import { ColorThemeProvider } from '@frontend/design-system-core';
import { Vorlan } from '@frontend/design-system-icons';
import { Badge, Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import {
  getNavBarSponsorshipCoinAssetName,
  type ReferrerPlan,
  SPIN_GAME_DAYS,
} from '@frontend/rewards-core';
import type { ReactNode } from 'react';
import { trackPressed, useTrackDisplayed } from '../../incentiveDetails/tracking';
import { useTranslation } from '../texts';
import type { SponsorshipCoinAirdrop } from '../useSponsorshipCoinsAirdropData';
import { isArticleId } from './articles';
import * as buttons from './buttons';
import { getTipCardName, type TipCardId } from './getTipCardName';
import type { SpinGameCustomer } from './tipCards';

export interface TipCardProps
  extends Pick<
    SpinGameCustomer,
    'cooldownExpirationTime' | 'dustBalances' | 'isBixoPayFtueRequired'
  > {
  /**
   * Undefined means that there is no tip, and so no card.
   */
  tipCardId: TipCardId | undefined;
  /**
   * Matters to the `article` tip alone.
   */
  articleId?: string;
  referrerPlan: ReferrerPlan | undefined;
  assetWon: string | undefined;
  /** Of the game, from 1 on. */
  spinDay: number;
  winnerSponsorShipCoinAirDropItem: SponsorshipCoinAirdrop | undefined;
}

/**
 * The props once the id is known, so what lies below `TipCard` needn't check for it.
 */
type KnownTip = TipCardProps & { tipCardId: TipCardId };

function Title({
  tipCardId,
  articleId,
  assetWon = '',
  spinDay,
  winnerSponsorShipCoinAirDropItem: airdrop,
}: KnownTip) {
  const { t } = useTranslation();
  // The special cases return first, and the rest share one pattern of keys, with the asset and the
  // day filled in where a text asks for them.
  const write = () => {
    if (tipCardId === 'article') {
      // The id becomes part of a key, so an unknown one gives an empty title instead of a key that
      // doesn't exist.
      return isArticleId(articleId) ? t(`spinGame.tipCard.article.${articleId}.title`) : '';
    }
    // From the last day on there is a text of its own; on earlier days `endGame` falls through to
    // the common pattern.
    if (tipCardId === 'endGame' && spinDay >= SPIN_GAME_DAYS) {
      return t('spinGame.tipCard.endGame.title.last');
    }
    if (tipCardId !== 'sponsorshipCoin') {
      return t(`spinGame.tipCard.${tipCardId}.title`, { asset: assetWon, day: spinDay });
    }
    // The airdrop's asset goes before the one that was won. If the airdrop brings a description,
    // that is the title and this name isn't used.
    const asset = getNavBarSponsorshipCoinAssetName(airdrop?.airdropAsset ?? assetWon);
    return airdrop?.description ?? t('spinGame.tipCard.sponsorshipCoin.title', { asset });
  };
  return (
    <Text accessibilityRole="header" textAlign="center" type="heading4">
      {write()}
    </Text>
  );
}

/**
 * Gets all props of the card, and each entry takes from them what its button needs.
 */
type Draw = (props: KnownTip, track: { onTrackPress: () => void }) => ReactNode;

/**
 * The `Record` asks for an entry per id, so a new `TipCardId` without a button fails to compile.
 * The entries are called as plain functions, not mounted as components, so hooks belong inside the
 * buttons.
 */
const BUTTONS: Readonly<Record<TipCardId, Draw>> = {
  endGame: (_, track) => <buttons.EndGameButton {...track} />,
  sponsorshipCoin: ({ winnerSponsorShipCoinAirDropItem: airdrop }, track) => (
    <buttons.SponsorshipCoinButton {...track} asset={airdrop?.airdropAsset} />
  ),
  vorlanPlus: (_, track) => <buttons.VorlanPlusButton {...track} />,
  referFriend: ({ referrerPlan }, track) => (
    <buttons.ReferFriendButton {...track} referrerPlan={referrerPlan} />
  ),
  // Without a won asset the button gets an empty string, not `undefined`.
  recurringBuy: ({ assetWon = '' }, track) => (
    <buttons.RecurringBuyButton {...track} assetWon={assetWon} />
  ),
  twoFa: (_, track) => <buttons.TwoFaButton {...track} />,
  vorlanPay: ({ isBixoPayFtueRequired }, track) => (
    <buttons.VorlanPayButton {...track} isBixoPayFtueRequired={isBixoPayFtueRequired} />
  ),
  customOrder: (_, track) => <buttons.CustomOrderButton {...track} />,
  watchlist: (_, track) => <buttons.WatchlistButton {...track} />,
  dustsweeper: ({ dustBalances, cooldownExpirationTime }, track) => (
    <buttons.DustSweeperButton {...track} {...{ dustBalances, cooldownExpirationTime }} />
  ),
  priceAlert: ({ assetWon = '' }, track) => (
    <buttons.PriceAlertButton {...track} asset={assetWon} />
  ),
  article: ({ articleId }, track) => <buttons.ArticleButton {...track} articleId={articleId} />,
};

function Tip(props: KnownTip) {
  const { t } = useTranslation();
  const { tipCardId, articleId, winnerSponsorShipCoinAirDropItem: airdrop } = props;
  const isAirdrop = tipCardId === 'sponsorshipCoin';
  // Passed on for the airdrop tip alone, so an airdrop that happens to be present doesn't affect
  // the name of another tip.
  const sponsorshipCoinAsset = isAirdrop ? airdrop?.airdropAsset : undefined;
  // The name used for tracking, apart from the translated title that the customer reads.
  const title = getTipCardName({ id: tipCardId, articleId, sponsorshipCoinAsset }) ?? '';
  const displayedIn = 'Spin Game Tip Screen';
  useTrackDisplayed({ type: 'Banner', title, displayedIn });
  // Shares `title` and `displayedIn` with the display event, so the two can be matched; the tip's
  // id stands for the button.
  const onTrackPress = () => trackPressed({ title, displayedIn, ctaName: tipCardId });
  // The card sets its own light theme, whatever theme surrounds it.
  return (
    <ColorThemeProvider theme="trade-light">
      <Card>
        <Layout align="center" gap={5} spacingVertical={3}>
          <Badge
            alignSelf="center"
            emphasis="low"
            iconLeft={Vorlan}
            size="md"
            text={t(`spinGame.tipScreen.badge${isAirdrop ? '.sponsorshipAirdrop' : ''}`)}
            tone="primary"
          />
          <Title {...props} />
          <Layout alignSelf="stretch">{BUTTONS[tipCardId](props, { onTrackPress })}</Layout>
        </Layout>
      </Card>
    </ColorThemeProvider>
  );
}

/** After a spin, one thing that the app can do for the customer. */
export const TipCard = ({ tipCardId, ...props }: TipCardProps) =>
  tipCardId ? <Tip {...props} tipCardId={tipCardId} /> : null;
