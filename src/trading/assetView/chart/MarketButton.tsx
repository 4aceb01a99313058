/*
 * Shows a badge with the market state of a stock or tokenized asset, and explains that state in a
 * sheet when pressed. Both status hooks run on each render with just the matching one enabled. Its
 * answer and the halt flag of the underlying share are reduced to one state, which picks the icon,
 * the tone and the texts.
 */
import { useEquityMarketStatus, useTokenizedAssetsMarketStatus } from '@frontend/cts-core';
import { Moon, PauseCircle, Sun } from '@frontend/design-system-icons';
import { Badge, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { isEquityHalted } from '@frontend/equities-core';
import { isTokenizedAsset, underlyingAsset } from '@frontend/trade-foundation';
import { useRootNavigation } from '../../../base/navigation';
import type { PageAsset } from '../params';
import { assetViewTexts } from '../texts';

import { useShareDetails } from '../useShareDetails';

const { useTranslation } = assetViewTexts;

/**
 * The keys also form the text keys, as in `ASSET_DETAIL.MARKET.OPEN` and
 * `ASSET_DETAIL.MARKET.OPEN_DESCRIPTION`, so another state needs both texts as well as a look.
 */
const LOOKS = {
  OPEN: { iconLeft: Sun, tone: 'positive' },
  CLOSED: { iconLeft: Moon, tone: 'neutral' },
  HOLIDAY: { iconLeft: Moon, tone: 'neutral' },
  HALTED: { iconLeft: PauseCircle, tone: 'warning' },
} as const;

/** Says whether a share trades right now, and opens the hours in which it does. */
export function MarketButton({ asset }: { asset: PageAsset }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const isTokenized = isTokenizedAsset(asset);
  const stocks = useEquityMarketStatus({ enabled: !isTokenized });
  const tokenized = useTokenizedAssetsMarketStatus({ enabled: isTokenized });
  const isHalted = isEquityHalted(useShareDetails(underlyingAsset(asset)));
  const market = (isTokenized ? tokenized : stocks).data;
  // Without a market status there is no badge, even for a share that is known to be halted.
  if (!market) return null;

  const closure = market.isMarketHoliday ? 'HOLIDAY' : 'CLOSED';
  const session = market.isMarketOpen ? 'OPEN' : closure;
  // A halt outranks the session: a halted share in an open market is HALTED. A holiday counts only
  // when the market isn't open.
  const state = isHalted ? 'HALTED' : session;
  const title = t(`ASSET_DETAIL.MARKET.${state}`);
  const words = { title, description: t(`ASSET_DETAIL.MARKET.${state}_DESCRIPTION`) };
  const explain = () =>
    isTokenized
      ? navigation.navigate('TokenizedEquitiesMarketButtonBottomSheet', words)
      : navigation.navigate('EquitiesMarketButtonBottomSheet', {
          ...words,
          showTradingHours: !isHalted,
        });
  return (
    <Touchable hitSlop={10} onPress={explain}>
      <Badge {...LOOKS[state]} emphasis="low" text={title} />
    </Touchable>
  );
}
