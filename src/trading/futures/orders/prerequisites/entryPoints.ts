/*
 * Connects buttons and lists to the order flow: it selects the contract with its starting
 * leverage, checks the prerequisites, and then opens a page. The prerequisite handler never calls
 * `proceed` itself; it returns true when nothing is lacking, and the caller then goes on. On
 * false, the handler has already started the remedy, and the caller must not navigate as well.
 */
import { fromObservableStore$, useTap } from '@frontend/app-core';
import type { FuturesInstrument } from '@frontend/monorepo-websocket-legacy';
import { instrumentsStore$ } from '@frontend/monorepo-websocket-legacy';
import type { AssetReference } from '@frontend/trading-utils';
import { useMemo } from 'react';
import { useRootNavigation } from '../../../../base/navigation';
import { useFuturesInstrument } from '../../../../markets/futures';

import { futuresOrders } from '../futuresOrders';
import { useDefaultLeverageExperiment } from './useDefaultLeverageExperiment';
import { useOrderEntryPrerequisiteBinder } from './useOrderEntryPrerequisiteBinder';

const { selectInstrument } = futuresOrders.actions;
const instruments$ = fromObservableStore$(instrumentsStore$.instruments);

/** Whether an order for the contract may begin, and what to do about it otherwise. */
export function useOrderPrerequisities(
  asset: Pick<AssetReference, 'asset'> | undefined,
  instrument: Pick<FuturesInstrument, 'symbol'> | undefined,
) {
  // The binder's `willRemediate` is a function, while the one returned here is its answer for this
  // render.
  const { willRemediate, bindHandlePrerequisites } = useOrderEntryPrerequisiteBinder();
  // Without an asset the name is empty, and a held position can then be recognised only by the
  // contract's symbol.
  const entered = { assetName: asset?.asset ?? '', instrumentSymbol: instrument?.symbol };
  return {
    handlePrerequisites: bindHandlePrerequisites(entered),
    willRemediate: willRemediate(entered),
  };
}

/** To the contract's page, or to the choice of one. */
function useOpenContract() {
  const navigation = useRootNavigation();
  return (instrument: Pick<FuturesInstrument, 'symbol'> | undefined) =>
    instrument
      ? navigation.navigate('FuturesPositionSheet', { ticker: instrument.symbol })
      : navigation.navigate('FuturesContractSelect');
}

/**
 * The contract may come as an object or only as a symbol; the object wins.
 */
interface PredictTarget {
  assetName: string;
  instrument?: FuturesInstrument;
  instrumentSymbol?: string;
}

/** For lists, which learn the contract only with the press. */
export function usePredictNavigationHandler() {
  const instruments = useTap(instruments$);
  // Keyed in upper case, as the lookup below is, so 'pf_xbtusd' finds 'PF_XBTUSD'. Rebuilt only
  // when the list of instruments changes, not for each press.
  const bySymbol = useMemo(
    () => new Map(instruments.map((known) => [known.symbol.toUpperCase(), known])),
    [instruments],
  );
  const leverage = useDefaultLeverageExperiment();
  const { bindHandlePrerequisites } = useOrderEntryPrerequisiteBinder();
  const openContract = useOpenContract();
  return ({ assetName, instrument: given, instrumentSymbol }: PredictTarget): void => {
    const instrument = given ?? bySymbol.get(instrumentSymbol?.toUpperCase() ?? '');
    // Selected before the check, so the choice and its leverage are set even if a remedy comes
    // first.
    if (instrument) selectInstrument(instrument, leverage);
    const proceed = () => openContract(instrument);
    // Bound at the press, because only then is the contract known. A symbol that matched no
    // instrument is still passed on, so that a position held under it counts.
    const handle = bindHandlePrerequisites({
      assetName,
      instrumentSymbol: instrument?.symbol ?? instrumentSymbol,
    });
    // If the contract wasn't found, `proceed` leads to the choice of one.
    if (handle(true, proceed)) proceed();
  };
}

/** For a control that is about one asset, or about none. */
export function useFuturesOrderCallbacks(asset?: Pick<AssetReference, 'asset' | 'asset_class'>) {
  // Called even without an asset, since a hook can't be left out; `predict` then selects nothing
  // and ends at the choice of a contract.
  const instrument = useFuturesInstrument(asset?.asset ?? '');
  const leverage = useDefaultLeverageExperiment();
  const { handlePrerequisites, willRemediate } = useOrderPrerequisities(asset, instrument);
  const openContract = useOpenContract();
  function predict(): void {
    if (instrument) selectInstrument(instrument, leverage);
    const proceed = () => openContract(instrument);
    if (handlePrerequisites(true, proceed)) proceed();
  }
  // `handlePrerequisites` is handed out too, for callers that go on to somewhere other than the
  // contract's page.
  return { predict, willRemediate, handlePrerequisites };
}
