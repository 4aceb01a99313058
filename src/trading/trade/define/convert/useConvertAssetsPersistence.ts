import { keepFailure } from '@frontend/hooks';
import { persistentStorage } from '@frontend/storage';
import type { AssetReference } from '@frontend/trading-utils';
import { selectResult, useReadSettings } from '@frontend/zweb-internal-handlers';
import { useState } from 'react';

type Pair = Record<'spendAsset' | 'receiveAsset', AssetReference>;

export interface ConvertPersistedAssets {
  loaded: boolean;
  persistedAssets: Partial<Pair> | undefined;
  persistAssets: (pair: Pair) => void;
}

const keyOf = (hash: string) => `${hash}_CONVERT_PERSISTED_ASSETS`;

const bare = (reference: AssetReference | undefined) =>
  reference ? { asset: reference.asset, asset_class: reference.asset_class } : undefined;

const toRecord = ({ spendAsset, receiveAsset }: Partial<Pair>): Partial<Pair> => ({
  spendAsset: bare(spendAsset),
  receiveAsset: bare(receiveAsset),
});

function readPair(hash: string) {
  const text = persistentStorage.getString(keyOf(hash));
  try {
    return text ? toRecord(JSON.parse(text)) : undefined;
  } catch {
    return undefined;
  }
}

/** The pair that the customer last took to the review. */
export function useConvertAssetsPersistence(): ConvertPersistedAssets {
  const settings = useReadSettings({
    options: {
      select: (answer) => selectResult(answer).analytics_cookie,
      staleTime: Number.POSITIVE_INFINITY,
    },
  });
  const hash = settings.data;
  const [loaded, setLoaded] = useState(false);
  const [persistedAssets, setPersistedAssets] = useState<Partial<Pair>>();
  // Without knowing whose the pairs are, a conversion begins as the first one did.
  if (!loaded && (hash || keepFailure(settings).isError)) {
    setPersistedAssets(hash ? readPair(hash) : undefined);
    setLoaded(true);
  }

  function persistAssets(pair: Pair) {
    const record = toRecord(pair);
    setPersistedAssets(record);
    if (hash) persistentStorage.set(keyOf(hash), JSON.stringify(record));
  }
  return { loaded, persistedAssets, persistAssets };
}
