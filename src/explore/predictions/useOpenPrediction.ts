import { useFuturesInstrument } from '../../futures/instruments/useFuturesInstrument';
import { useOptionalRoute } from '../../navigation';

/** To the order for the asset's contract, or to the choice of one. Nothing where neither is there. */
export function useOpenPrediction(asset: string): (() => void) | undefined {
  const ticker = useFuturesInstrument(asset)?.symbol;
  const openPosition = useOptionalRoute('FuturesPositionSheet');
  const openContracts = useOptionalRoute('FuturesContractSelect');
  return ticker && openPosition ? () => openPosition({ ticker }) : openContracts;
}
