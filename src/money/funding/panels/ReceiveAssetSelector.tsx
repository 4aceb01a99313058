/*
 * Lists the assets that a trade can receive and reports the code of the one pressed. The list is
 * built anew at each render from the tradable assets and the current choice.
 */
import { useAppDimensions } from '@frontend/design-system-core';
import { BOTTOM_SHEET_SPACING, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { usePtlAssets } from '@frontend/formatting-core';
import { FlatList } from 'react-native';

interface Choice {
  receiveAsset: string;
  spend_assets: readonly string[];
}

/** All that can be traded but what is being spent; the current choice comes first. */
function useReceiveAssets({ receiveAsset, spend_assets }: Choice) {
  const { assets } = usePtlAssets();
  // The sort compares only whether an entry is the current choice: with 'ETH' chosen, ETH against
  // BTC gives 0 - 1 = -1 and ETH goes first. Others give 0 and keep their order, as the sort is
  // stable. It works on the new array, not on the shared assets.
  return Object.entries(assets)
    .filter(([code]) => !spend_assets.includes(code))
    .map(([code, asset]) => ({ code, name: asset?.name ?? code }))
    .sort((one, other) => Number(other.code === receiveAsset) - Number(one.code === receiveAsset));
}

export function ReceiveAssetSelector({
  onSelectAsset,
  ...choice
}: Choice & { onSelectAsset: (code: string) => void }) {
  return (
    <FlatList
      data={useReceiveAssets(choice)}
      keyExtractor={({ code }) => code}
      renderItem={({ item: { code, name } }) => (
        <ListItem
          icon={<ListItem.AssetIcon asset={code} assetClass="spot" />}
          onPress={() => onSelectAsset(code)}
          selected={code === choice.receiveAsset}
          spacingHorizontal={BOTTOM_SHEET_SPACING}
        >
          <ListItem.Left>
            <ListItem.LeftPrimaryLabel>{name}</ListItem.LeftPrimaryLabel>
            <ListItem.SecondaryLabel>{code}</ListItem.SecondaryLabel>
          </ListItem.Left>
        </ListItem>
      )}
      style={{ maxHeight: useAppDimensions().height * 0.8 }}
    />
  );
}
