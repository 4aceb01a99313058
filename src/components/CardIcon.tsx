/*
 * Draws a product's icon by name, in the brand colour. The keys of one table give both the type of
 * valid names and the runtime check for names that come from elsewhere.
 */
import { useTextColor } from '@frontend/design-system-core';
import {
  Airdrop,
  Bixo,
  Borrow,
  Bundles,
  CandleChart,
  CreditCard,
  Defi,
  Earn,
  Equity,
  Gift,
  Perps,
  RecurringBuy,
  ShieldTick,
  Sparkles,
  Trade,
  Trophy,
  Users,
  Vault,
  VorlanPlus,
  Wallet,
} from '@frontend/design-system-icons';

const ICONS = {
  Airdrop,
  BixoApp: Bixo,
  Borrow,
  Bundles,
  Defi,
  DiscoverProtection: ShieldTick,
  Earn,
  Gift,
  PaymentCard: CreditCard,
  PerpetualFutures: Perps,
  ProApp: CandleChart,
  RecurringBuy,
  Referrals: Users,
  Sparkles,
  Stocks: Equity,
  TovikApp: Wallet,
  Trade,
  Trophy,
  Vault,
  VorlanPlus,
};

export type CardIconName = keyof typeof ICONS;

/**
 * Own keys only: 'toString' is inherited by the table, so it is refused, as are values that aren't
 * strings.
 */
export const isCardIconName = (name: unknown): name is CardIconName =>
  typeof name === 'string' && Object.hasOwn(ICONS, name);

interface CardIconProps {
  iconName: CardIconName;
  /** In points. */
  size: number;
}

/** The picture of a card that introduces a product. */
export function CardIcon({ iconName, size }: CardIconProps) {
  // There is no fallback, so an untyped name has to pass isCardIconName first.
  const Icon = ICONS[iconName];
  return <Icon.foundation size={size} color={useTextColor({ tone: 'brand' })} />;
}
