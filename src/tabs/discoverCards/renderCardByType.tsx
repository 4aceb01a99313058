/*
 * Maps an entry from the content backend to the component that draws it. Simple cards are drawn
 * from the entry itself, airdrops from the record attached to it, and the other custom types come
 * from a lookup table of components without props. Those find out for themselves what to show.
 */
import type { DiscoverCardEntry } from '@frontend/explore-content';
import type { ComponentType } from 'react';
import { AirdropCard } from './airdrop/AirdropCard';
import { CmsSimpleCard } from './cards/CmsSimpleCard';
import { Earn } from './cards/Earn';
import { LossProtection } from './cards/LossProtection';
import { RecurringBuy } from './cards/RecurringBuy';
import { USDGYield } from './cards/USDGYield';
import {
  BonusOnStockTransfersCard,
  BundlesUpsellCard,
  MarginUpsellCard,
  PerpsUpsellCard,
  ReferralsUpsell,
  SpinToWinUpsell,
} from './cards/upsells';
import { VorlanPlus, VorlanPlusFeeSavingsCard } from './cards/VorlanPlus';
import { type CustomCardType, isCustomCardType } from './cardTypes';

/**
 * The Record type demands a component for each custom type, so adding a type without one fails to
 * compile. Airdrop is left out because its card needs a prop.
 */
const CUSTOM_CARDS: Record<Exclude<CustomCardType, 'airdrop'>, ComponentType> = {
  bonusOnStockTransfers: BonusOnStockTransfersCard,
  bundles: BundlesUpsellCard,
  earn: Earn,
  lossProtection: LossProtection,
  margin: MarginUpsellCard,
  perps: PerpsUpsellCard,
  recurringBuy: RecurringBuy,
  referrals: ReferralsUpsell,
  spinToWin: SpinToWinUpsell,
  usdgYield: USDGYield,
  vorlanPlus: VorlanPlus,
  vorlanPlusFeeSavings: VorlanPlusFeeSavingsCard,
};

/**
 * An entry of type airdrop with key a becomes "airdrop-a". The type keeps entries of different
 * types apart even if their keys are equal.
 */
export const getEntryId = ({ type, _key }: DiscoverCardEntry) => `${type}-${_key}`;

/** Nothing for a type that only a later version of the app knows. */
export function renderCardByType({ item }: { item: DiscoverCardEntry }) {
  const { type, airdrop } = item;
  // Has to come before the check below, which would drop it: simpleCard is not one of the custom
  // types.
  if (type === 'simpleCard') return <CmsSimpleCard content={item} id={getEntryId(item)} />;
  if (!isCustomCardType(type)) return null;
  // An airdrop entry without its record draws nothing. Returning here also narrows the type to the
  // keys of CUSTOM_CARDS.
  if (type === 'airdrop') return airdrop ? <AirdropCard airdrop={airdrop} /> : null;
  // The capital letter is needed: JSX would take a lowercase name for an HTML element.
  const Card = CUSTOM_CARDS[type];
  return <Card />;
}
