import { useEffect, useEffectEvent, useState } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { type TradeEntryAsset, type TradeOptions, useTradeCallbacks } from '../../trade';

/**
 * Closes an introduction and starts the buy that it stood before, which may lead to the next one.
 * A buy that began with the search takes that search's place.
 */
export function useGoOnToBuy(
  { asset, options }: { asset: TradeEntryAsset; options?: TradeOptions },
  markAsSeen: () => void,
) {
  const navigation = useRootNavigation();
  const { buy } = useTradeCallbacks(asset);
  const [isSeen, setIsSeen] = useState(false);

  const goOn = useEffectEvent(() => {
    navigation.goBack();
    buy(options);
  });
  // The checks before a buy know what has been seen only from the next render on.
  useEffect(() => {
    if (isSeen) goOn();
  }, [isSeen]);

  return () => {
    markAsSeen();
    setIsSeen(true);
  };
}
