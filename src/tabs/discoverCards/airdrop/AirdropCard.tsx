/*
 * Shows one airdrop campaign as a discover card whose description follows the customer's progress.
 * The render function given to `createDiscoverCard` receives the airdrop record,
 * `useAirdropTaskData` works out a status from it, and that status completes the key of the text.
 * A press opens the campaign's details.
 */
import type { AirdropRecord } from '@frontend/explore-content';
import { useRootNavigation } from '../../../base/navigation';
import { ProductCard } from '../cards/ProductCard';
import { createDiscoverCard } from '../createDiscoverCard';
import { useShouldRenderAirdropCard } from '../rules/rewardRules';
import { AirdropNavigationRoutes } from './routes';
import { useTranslation } from './texts';
import { useAirdropTaskData } from './useAirdropTaskData';

function CampaignCard({ airdrop }: { airdrop: AirdropRecord }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { status, isLoading, isError } = useAirdropTaskData({ airdrop });
  // Until the tasks are known, one who did them looks like one who didn't.
  const isOutcomeUnknown = status === 'FAILED' && (isLoading || isError);
  // This is the asset named in the texts and passed to the details; the tasks are measured in
  // `task_asset`, which can be another one.
  const asset = airdrop.airdrop_asset;
  return (
    <ProductCard
      cardKey="airdrop"
      description={isOutcomeUnknown ? airdrop.description : t(`AIRDROP.CARD.${status}`, { asset })}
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
