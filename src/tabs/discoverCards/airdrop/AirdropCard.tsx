import type { AirdropRecord } from '@frontend/explore-content';
import { useRootNavigation } from '../../../base/navigation';
import { ProductCard } from '../cards/ProductCard';
import { createDiscoverCard } from '../createDiscoverCard';
import { useShouldRenderAirdropCard } from '../rules/rewardRules';
import { AirdropNavigationRoutes } from './routes';
import { useTranslation } from './texts';
import { useAirdropStatusDetails } from './useAirdropTaskData';

function CampaignCard({ airdrop }: { airdrop: AirdropRecord }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const status = useAirdropStatusDetails({ airdrop });
  const asset = airdrop.airdrop_asset;
  return (
    <ProductCard
      cardKey="airdrop"
      description={t(`AIRDROP.CARD.${status}`, { asset })}
      icon="Airdrop"
      onPress={() => navigation.navigate(AirdropNavigationRoutes.AirdropDetails, { asset })}
      title={airdrop.name}
    />
  );
}

export const AirdropCard = createDiscoverCard(
  'airdrop',
  useShouldRenderAirdropCard,
  (_card, { airdrop }: { airdrop: AirdropRecord }) => <CampaignCard airdrop={airdrop} />,
);
