import { type AssetInfoEntry, normalizeAssetInfoData } from '@frontend/trade-foundation';
import { useSelector } from '@legendapp/state/react';
import { useMemo } from 'react';
import { assetsLoaded$, assetsMap$ } from '../../../base/observables';
import { fullyStreamedMessagesById$ } from '../store/chatStore';
import { findMentions } from './findMentions';

/** The assets that a message names; nothing until all of it has arrived. */
export function useAssetMentioned(messageId: string): AssetInfoEntry[] | undefined {
  const text = useSelector(() => fullyStreamedMessagesById$.get()[messageId]?.text);
  const areAssetsLoaded = useSelector(assetsLoaded$);
  return useMemo(
    () =>
      text === undefined || !areAssetsLoaded
        ? undefined
        : findMentions(text, assetsMap$.peek()).map(normalizeAssetInfoData),
    [text, areAssetsLoaded],
  );
}
