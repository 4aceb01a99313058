/*
 * Lists networks as cards to pick from. `SelectNetworkList` turns each network into a
 * `NetworkCard`, whose press hands the whole item back to `onSelect`. The consumer and the pro
 * look share one card and differ in the size and place of the icon and in the type of the title.
 */
import { isConsumer, isPro } from '@frontend/design-system-core';
import { ChevronForwardSmall } from '@frontend/design-system-icons';
import { Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { FundingSDKListItem, SelectNetworkListProps } from '@frontend/funding-sdk';
import { SDKIcon } from '../icons/SDKIcon';
import { Tags } from '../lists/Tags';

interface NetworkCardProps {
  network: FundingSDKListItem;
  onPress: (network: FundingSDKListItem) => void;
  showNavigationHint?: boolean;
  selected?: boolean;
}

export function NetworkCard({ network, onPress, showNavigationHint, selected }: NetworkCardProps) {
  const { itemTitle, itemTags = [] } = network;
  // A network without an icon of its own gets one looked up by its title, which stands for both
  // the network and the asset.
  const icon = network.itemIcon ?? {
    type: 'Network',
    networkName: itemTitle,
    networkAsset: itemTitle,
  };
  // Tags come as plain strings or as objects with a text. Empty ones are dropped, so `['Fast', {
  // text: '' }]` leaves `['Fast']`, in the label for screen readers as well as on the card.
  const tags = itemTags.map((tag) => (typeof tag === 'string' ? tag : tag.text)).filter(Boolean);
  return (
    <Card
      accessibilityLabel={[itemTitle, ...tags].join(', ')}
      accessible
      onPress={() => onPress(network)}
      selected={selected}
    >
      <Layout align="center" gap={4} horizontal>
        {isConsumer && <SDKIcon icon={icon} size="lg" />}
        <Layout flex gap={2}>
          <Layout align="center" gap={3} horizontal>
            {isPro && <SDKIcon icon={icon} size="sm" />}
            <Text type={isConsumer ? 'heading5' : 'label1'}>{itemTitle}</Text>
          </Layout>
          {tags.length > 0 && <Tags tags={tags} />}
        </Layout>
        {showNavigationHint && <ChevronForwardSmall size="sm" tone="dimmed" />}
      </Layout>
    </Card>
  );
}

/**
 * Titles serve as keys, so they must differ. While `networks` is undefined, the layout stays
 * empty.
 */
export const SelectNetworkList = ({ networks, onSelect, isFullPage }: SelectNetworkListProps) => (
  <Layout gap={4}>
    {networks?.map((network) => (
      <NetworkCard
        key={network.itemTitle}
        network={network}
        onPress={onSelect}
        showNavigationHint={isFullPage}
      />
    ))}
  </Layout>
);
