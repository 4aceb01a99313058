/*
 * Loads the campaign for the asset in the route's parameters and shows it between a bar with its
 * name and a footer with its actions. `QueryState` is given the query together with the skeleton,
 * the empty text and the content to choose from. The footer stays away until there is a campaign.
 */
import { QueryState, Screen } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation, useRouteParams } from '../../base/navigation';
import { useLinkedAsset } from '../../markets/markets';

import { AirdropActions } from './AirdropActions';
import { AirdropDetailsViewContent } from './AirdropDetailsViewContent';
import { AirdropDetailsViewSkeleton } from './AirdropDetailsViewSkeleton';
import { useTranslation } from './texts';
import { useGetAirdrop } from './useGetAirdrop';

export function AirdropDetailsScreen() {
  const { t } = useTranslation();
  // The query, the skeleton and the empty text use this value, while the content takes
  // `airdrop_asset` from the loaded record.
  const asset = useLinkedAsset(useRouteParams<'AirdropDetails'>().asset);
  const navigation = useRootNavigation();
  // `data` is split off because `QueryState` gets its own reading of it: success without a
  // campaign becomes null, anything short of success becomes undefined. That keeps "nothing found"
  // apart from "not loaded yet".
  const { data, isSuccess, ...query } = useGetAirdrop({ assetName: asset });
  return (
    <Screen
      footer={data && <AirdropActions airdrop={data} />}
      header={<Screen.NavBar onBack={navigation.goBack} title={data?.name ?? t('AIRDROP.TITLE')} />}
      scrollable
      spacingHorizontal={5}
      spacingTop={3}
      testID="AirdropDetailsScreen"
    >
      <Screen.ScrollView>
        <QueryState
          empty={{ title: t('AIRDROP.EMPTY.TITLE'), body: t('AIRDROP.EMPTY.BODY', { asset }) }}
          name="Airdrop"
          query={{ ...query, data: isSuccess ? (data ?? null) : undefined }}
          size="screen"
          skeleton={<AirdropDetailsViewSkeleton asset={asset} />}
        >
          {(airdrop) =>
            airdrop && <AirdropDetailsViewContent airdrop={airdrop} asset={airdrop.airdrop_asset} />
          }
        </QueryState>
      </Screen.ScrollView>
    </Screen>
  );
}
