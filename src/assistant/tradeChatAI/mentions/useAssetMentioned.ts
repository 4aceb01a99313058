/*
 * Joins the text of a fully streamed message with the loaded assets to find those it names. The
 * result is undefined until both are there, and from then on an array, which may be empty.
 */
import { useObserved } from '@frontend/hooks';
import { type AssetInfoEntry, normalizeAssetInfoData } from '@frontend/trade-foundation';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { assetsLoadedSelector } from '../../../base/appLoading';
import { assetsMap$ } from '../../../base/observables';
import { fullyStreamedMessagesById$ } from '../store/chatStore';
import { findMentions } from './findMentions';

/** The assets that a message names; nothing until all of it has arrived. */
export function useAssetMentioned(messageId: string): AssetInfoEntry[] | undefined {
  const text = useObserved(() => fullyStreamedMessagesById$.get()[messageId]?.text);
  const areAssetsLoaded = useSelector(assetsLoadedSelector);
  // The asset map is read without subscribing to it: only a new text or a change of the loaded
  // flag runs the search again.
  return useMemo(
    () =>
      text === undefined || !areAssetsLoaded
        ? undefined
        : findMentions(text, assetsMap$.peek()).map(normalizeAssetInfoData),
    [text, areAssetsLoaded],
  );
}
