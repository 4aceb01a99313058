/*
 * Turns the action of a card into a button, or into nothing when the action isn't possible.
 * useCtaAction maps the type to a text and a function, GlintCTA translates the text and skips the
 * button if there is no function, and the two small exported components choose how the button
 * looks on a card and in the summary.
 */
import { Button } from '@frontend/design-system-ui-kit-mobile';
import type { ComponentType } from 'react';
import { useOptionalRoute, useRootNavigation } from '../../../base/navigation';
import { useOpenSubscriptionPlan } from '../../../customer/membershipStatus';
import { useAssetUses } from '../../../markets/markets';
import { useFavourite } from '../../../markets/search';
import { useNavigateToEarn } from '../../../money/earn';
import { useActionButtons } from '../../actionPanel';

import type { GlintCard, GlintCta } from '../feed';
import { useTranslation } from '../texts';

interface CtaButtonProps {
  label: string;
  onPress: () => void;
}

/** `run` is missing while the place that the action leads to can't be reached. */
function useCtaAction({ type, asset: known }: GlintCta) {
  // Hooks can't be skipped for a card without an asset, so empty values stand in for it here.
  const assetName = known?.asset ?? '';
  const asset = { asset: assetName, asset_class: known?.asset_class ?? 'currency' };
  const params = { assetName, assetClass: asset.asset_class };
  const { buy, deposit } = useActionButtons('glint-', known && asset);
  const { canBuy } = useAssetUses(known && asset);
  const { isFavourite, toggleFavourite } = useFavourite(asset);
  const navigation = useRootNavigation();
  const openHistory = useOptionalRoute('TransactionsHistory');
  const { hasNoSubscriptionOffer, openSubscriptionPlan } = useOpenSubscriptionPlan();
  // The whole table is built on each render, whatever the type, because some entries call hooks.
  // Moving those into a branch on the type would break the rule that hooks run in a fixed order. A
  // new type needs an entry here and a text under GLINT.CTA.
  const actions = {
    asset_buy: { text: 'BUY', run: canBuy ? buy : undefined },
    asset_details: { text: 'DETAILS', run: () => navigation.navigate('Asset', params) },
    watchlist: { text: isFavourite ? 'UNWATCH' : 'WATCH', run: toggleFavourite },
    trading_history: { text: 'HISTORY', run: openHistory && (() => openHistory(params)) },
    recurrent_buy: {
      text: 'RECURRING',
      run: canBuy ? () => buy({ preselectRecurringOrderInterval: 'week' }) : undefined,
    },
    custom_order: {
      text: 'CUSTOM_ORDER',
      run: canBuy ? () => buy({ preselectCustomOrder: true }) : undefined,
    },
    auto_earn: { text: 'AUTO_EARN', run: useNavigateToEarn() },
    deposit: { text: 'DEPOSIT', run: deposit },
    'vorlan+': {
      text: 'MEMBERSHIP',
      run: hasNoSubscriptionOffer ? undefined : openSubscriptionPlan,
    },
    explore: { text: 'EXPLORE', run: useOptionalRoute('Explore') },
  } as const;
  return actions[type];
}

export function GlintCTA({
  card,
  ButtonComponent,
}: {
  card: GlintCard;
  ButtonComponent: ComponentType<CtaButtonProps>;
}) {
  const { t } = useTranslation();
  const { text, run } = useCtaAction(card.cta);
  // For example, 'asset_buy' has no function while canBuy is false, so the card is shown without a
  // button.
  if (!run) return null;
  // A card of type 'asset_buy' for the asset BTC looks up GLINT.CTA.BUY with BTC filled in.
  // Without an asset the name is empty.
  const label = t(`GLINT.CTA.${text}`, { asset: card.cta.asset?.asset ?? '' });
  return <ButtonComponent label={label} onPress={() => void run()} />;
}

/**
 * The arrow is only in the visible text; the accessibility label leaves it out, so that a screen
 * reader doesn't read it aloud.
 */
const arrowProps = ({ label, onPress }: CtaButtonProps) =>
  ({ accessibilityLabel: label, text: `${label} ↗`, tone: 'brand', onPress }) as const;

const CardButton = (props: CtaButtonProps) => (
  <Button {...arrowProps(props)} emphasis="low" size="xs" />
);
const SummaryButton = (props: CtaButtonProps) => (
  <Button {...arrowProps(props)} emphasis="none" flush="start" size="sm" />
);

export const GlintHomeCardCTA = ({ card }: { card: GlintCard }) => (
  <GlintCTA ButtonComponent={CardButton} card={card} />
);

export const GlintSummaryItemCTA = ({ card }: { card: GlintCard }) => (
  <GlintCTA ButtonComponent={SummaryButton} card={card} />
);
