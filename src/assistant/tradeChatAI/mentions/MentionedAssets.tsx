/*
 * Turns the assets that a message names into a scrolling row of buttons, each leading to the
 * details of its asset. Fiat currencies are left out, and if nothing remains there is no row at
 * all.
 */
import { Button, ScrollRow } from '@frontend/design-system-ui-kit-mobile';
import { isFiat } from '@frontend/formatting-core';
import { getTradeAssetIcon, useUnifiedAssetDetailsNavigation } from '../../../markets/markets';

import { tradeChatEvents } from '../tradeChatEvents';
import { useAssetMentioned } from './useAssetMentioned';

/** Leads from an answer to the assets that it names, where they can be traded. */
export function MentionedAssets({ messageId }: { messageId: string }) {
  // The lookup gives undefined until the message and the assets are there; here that counts the
  // same as no mentions.
  const assets = (useAssetMentioned(messageId) ?? []).filter(({ asset }) => !isFiat(asset));
  const { navigateToAsset } = useUnifiedAssetDetailsNavigation();
  if (assets.length === 0) return null;
  return (
    <ScrollRow gap={3}>
      {assets.map(({ asset, asset_class, data }) => (
        <Button
          emphasis="low"
          iconStart={getTradeAssetIcon(asset, asset_class)}
          key={asset}
          size="sm"
          text={data.name_full ?? data.name ?? asset}
          tone="neutral"
          onPress={() => {
            // Not awaited, so the navigation starts without waiting for the event to be sent.
            void tradeChatEvents.actionButton();
            navigateToAsset({ asset, asset_class });
          }}
        />
      ))}
    </ScrollRow>
  );
}
