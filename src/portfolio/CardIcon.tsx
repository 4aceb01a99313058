/*
 * Draws one icon out of a fixed table, chosen by name, in the brand text colour.
 */
import { useTextColor } from '@frontend/design-system-core';
import {
  Bixo,
  CandleChart,
  Perps,
  RecurringBuy,
  ShieldTick,
  VorlanPlus,
  Wallet,
} from '@frontend/design-system-icons';

/**
 * The keys are the names a caller may pass: `iconName` takes its type from them, so a name without
 * an entry fails type checking.
 */
const ICONS = {
  BixoApp: Bixo,
  DiscoverProtection: ShieldTick,
  PerpetualFutures: Perps,
  ProApp: CandleChart,
  RecurringBuy,
  TovikApp: Wallet,
  VorlanPlus,
};

interface CardIconProps {
  iconName: keyof typeof ICONS;
  /** In points. */
  size: number;
}

/** The picture of a card that introduces a product. */
export function CardIcon({ iconName, size }: CardIconProps) {
  const Icon = ICONS[iconName];
  return <Icon.foundation size={size} color={useTextColor({ tone: 'brand' })} />;
}
