import { useObserved } from '@frontend/hooks';
import { type AssetInfoEntry, normalizeAssetInfoData } from '@frontend/trade-foundation';
import { useMemo } from 'react';
import { assetsLoaded$, assetsMap$ } from '../../../base/observables';
import { fullyStreamedMessagesById$ } from '../store/chatStore';
import { findMentions } from './findMentions';

/** The assets that a message names; nothing until all of it has arrived. */
export function useAssetMentioned(messageId: string): AssetInfoEntry[] | undefined {
  const text = useObserved(() => fullyStreamedMessagesById$.get()[messageId]?.text);
  const areAssetsLoaded = useObserved(assetsLoaded$);
  return useMemo(
    () =>
      text === undefined || !areAssetsLoaded
        ? undefined
        : findMentions(text, assetsMap$.peek()).map(normalizeAssetInfoData),
    [text, areAssetsLoaded],
  );
}
