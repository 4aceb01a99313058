/*
 * Shows a card that leads from an asset's page to the campaign about it. The campaign is looked up
 * by the asset, and the card draws nothing while the benefit is off, no campaign has come back or
 * the drop date has passed.
 */
import { Airdrop } from '@frontend/design-system-icons';
import { Card, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { isPastDeadline } from '@frontend/explore-content';
import { useNow } from '@frontend/hooks';
import { useRootNavigation } from '../../base/navigation';
import { useIsAirdropBenefitEnabled } from '../../customer/membershipStatus';
import type { AssetSectionProps } from '../../trading/assetView';

import { useGetAirdrop } from './useGetAirdrop';

/** On the page of an asset that a campaign is about, until its coins are handed out. */
export function AirdropEntry({ asset: { asset } }: Pick<AssetSectionProps, 'asset'>) {
  const { navigate } = useRootNavigation();
  const { enabled } = useIsAirdropBenefitEnabled();
  // `enabled` goes into the query and is tested again below, so the card stays hidden even if a
  // campaign comes back while the benefit is off.
  const { data: airdrop } = useGetAirdrop({ enabled, assetName: asset });
  const now = useNow();
  // Measured against the drop date, not the deadline: with a deadline on the 5th and a drop on the
  // 10th, the card still shows on the 7th.
  if (!enabled || !airdrop || isPastDeadline(airdrop.drop_date, now)) return null;
  return (
    <Card paddingSize="none">
      <ListItem
        icon={<ListItem.CircleIcon icon={Airdrop} tone="brand" />}
        onPress={() => navigate('AirdropDetails', { asset: airdrop.airdrop_asset })}
        showNavigationHint
        spacingHorizontal={5}
      >
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel>{airdrop.name}</ListItem.LeftPrimaryLabel>
          <ListItem.SecondaryLabel wrap>{airdrop.description}</ListItem.SecondaryLabel>
        </ListItem.Left>
      </ListItem>
    </Card>
  );
}
