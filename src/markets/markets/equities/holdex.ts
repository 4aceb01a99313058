/*
 * Decides whether a share and its tokenized twin appear as one asset or apart, and which ticker
 * text goes with that. The visibility hook joins what the customer is offered with the pairing of
 * the two symbols, and leaves the ETF rule to canUseEquityAsUnifiedCounterpart. The ticker hook
 * builds on that answer and adds the other code only where the two are shown as one.
 */
import {
  useGetTokenizedAssetFromEquity,
  useGetUnderlyingEquitySymbol,
} from '@frontend/equities-core';
import {
  isTokenizedAssetClass,
  useIsUnifiedEquitiesHoldexEnabled,
} from '@frontend/trade-foundation';
import { useGetAssetInfoMap } from '../useGetAssetInfoMap';
import { useIsEquitiesEnabled, useTokenizedAssetsConfig } from './equitiesConfig';
import { canUseEquityAsUnifiedCounterpart } from './unifiedCounterpart';

/** Which of a share and its tokenized twin the customer is shown. */
export enum UnifiedEquitiesHoldexVisibility {
  /** The two as one asset. */
  Both = 'both',
  /**
   * The tokenized asset by itself.
   */
  Holdex = 'holdex',
  /**
   * The share by itself.
   */
  Equities = 'equities',
  None = 'none',
}

interface NamedAsset {
  assetName?: string;
  assetClass?: string;
}

/** For one asset; without one, for the customer's lists at large. */
export function useUnifiedEquitiesHoldexVisibility({
  assetName,
  assetClass,
}: NamedAsset = {}): UnifiedEquitiesHoldexVisibility {
  const { Both, Holdex, Equities, None } = UnifiedEquitiesHoldexVisibility;
  const { enabled: hasEquities, canSeeETFs } = useIsEquitiesEnabled();
  const hasHoldex = useTokenizedAssetsConfig().enabled;
  // Showing the two as one takes the unified setting and both kinds on offer; if one is missing,
  // the kinds stand apart.
  const isUnified = useIsUnifiedEquitiesHoldexEnabled() && hasEquities && hasHoldex;
  const getTwin = useGetTokenizedAssetFromEquity({ allowMissing: true });
  const getUnderlying = useGetUnderlyingEquitySymbol();
  // The subclass matters only where ETFs are withheld, so the asset data isn't fetched for anyone
  // else.
  const { data: assets = {} } = useGetAssetInfoMap({ enabled: isUnified && !canSeeETFs });

  // At large there is no pair to check, so the answer rests on the offers alone. Both comes first,
  // because a unified customer also has equities.
  if (assetName === undefined) {
    if (isUnified) return Both;
    if (hasEquities) return Equities;
    return hasHoldex ? Holdex : None;
  }
  const isTokenized = isTokenizedAssetClass(assetClass);
  // Coins, currencies and assets of unknown class have no part in this.
  if (!isTokenized && assetClass !== 'equity') return None;
  // From either side, the next two lines arrive at the same pair: the share's symbol and the
  // twin's. A share without a twin leaves the second undefined and can't be unified.
  const equitySymbol = isTokenized ? getUnderlying(assetName) : assetName;
  const tokenizedAssetSymbol = isTokenized ? assetName : getTwin(assetName);
  const type = assets[equitySymbol ?? '']?.subclass;
  const isOne =
    isUnified &&
    tokenizedAssetSymbol !== undefined &&
    canUseEquityAsUnifiedCounterpart({
      equitySymbol,
      tokenizedAssetSymbol,
      canSeeETFs,
      assetsMap: { [equitySymbol ?? '']: { type } },
    });
  if (isOne) return Both;
  // An unpaired asset goes by its own class; the offers aren't looked at again here.
  return isTokenized ? Holdex : Equities;
}

/**
 * The lookups are passed in as plain functions, so the aliases can be worked out outside a
 * component too.
 */
interface SymbolResolvers {
  getTokenizedAssetFromEquity: (equitySymbol: string) => string | undefined;
  getUnderlyingEquitySymbol: (tokenizedAsset: string) => string | undefined;
}

/** The other codes under which an asset is known: a share's twin, or the share that a twin tracks. */
export function getUnifiedSymbolAliasesFromResolvers(
  code: string,
  assetClass: string | undefined,
  resolvers: SymbolResolvers,
): string[] {
  const alias =
    (assetClass === 'equity' && resolvers.getTokenizedAssetFromEquity(code)) ||
    (isTokenizedAssetClass(assetClass) && resolvers.getUnderlyingEquitySymbol(code));
  // An alias equal to the code is dropped, so that no ticker text names the same code twice.
  return alias && alias !== code ? [alias] : [];
}

/** A unified asset shows both its codes, the share's first. */
export function useUnifiedSearchTickerInfo({
  assetName,
  assetClass,
}: NamedAsset & { assetName: string }) {
  const visibility = useUnifiedEquitiesHoldexVisibility({ assetName, assetClass });
  const aliases = getUnifiedSymbolAliasesFromResolvers(assetName, assetClass, {
    getTokenizedAssetFromEquity: useGetTokenizedAssetFromEquity({ allowMissing: true }),
    getUnderlyingEquitySymbol: useGetUnderlyingEquitySymbol(),
  });
  // The lookup hooks have to run before this return, since React needs the same hooks in the same
  // order on each render.
  if (visibility !== UnifiedEquitiesHoldexVisibility.Both) return { tickerText: assetName };
  // With a share ABC and a twin ABCx, either side gives "ABC · ABCx".
  const codes = assetClass === 'equity' ? [assetName, ...aliases] : [...aliases, assetName];
  return { tickerText: codes.join(' · ') };
}
