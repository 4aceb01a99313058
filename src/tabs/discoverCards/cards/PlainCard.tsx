/*
 * Builds a card from a subject: the title and description are looked up under keys made from it,
 * and a press hands the root navigation to the caller's `open`. The other props pass through to
 * `ProductCard`.
 */
import { useRootNavigation } from '../../../base/navigation';
import type { CardIconName } from '../../../components/CardIcon';
import type { CardKey } from '../concreteCards';
import { ProductCard } from './ProductCard';
import { useTranslation } from './texts';

/**
 * Each subject needs two texts: 'BONDED' reads `HOME.DISCOVERABILITY.BONDED.TITLE` and the
 * matching `DESCRIPTION`.
 */
type Subject =
  | 'AUTO_EARN'
  | 'BONDED'
  | 'BTC_VAULT'
  | 'BUNDLES'
  | 'DEFI_EARN'
  | 'MARGIN'
  | 'PERPS'
  | 'SPIN_TO_WIN'
  | 'STOCK_TRANSFER'
  | 'USDG'
  | 'VORLAN_PLUS';

interface PlainCardProps {
  cardKey: CardKey;
  icon: CardIconName;
  subject: Subject;
  open: (navigation: ReturnType<typeof useRootNavigation>) => unknown;
}

/** A concrete card that says the same to everybody. */
export function PlainCard({ subject, open, ...card }: PlainCardProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <ProductCard
      {...card}
      description={t(`HOME.DISCOVERABILITY.${subject}.DESCRIPTION`)}
      onPress={() => open(navigation)}
      title={t(`HOME.DISCOVERABILITY.${subject}.TITLE`)}
    />
  );
}
