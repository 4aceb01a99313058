/*
 * Shows placeholder boxes while an offer's details load, under a navigation bar that already lets
 * the customer go back.
 */
import { Foundation } from '@frontend/design-system-core';
import { Layout, Skeleton } from '@frontend/design-system-ui-kit-mobile';
import { RewardsScreen } from '../../components';
import { useRewardsNavigation } from '../../navigation';

const borderRadius = Foundation.borderRadius[5];

/** In the shape of any plan's details. */
export function UserActivationDetailsLoading() {
  const { goBack } = useRewardsNavigation();
  // The first box has the 140 by 140 size of the picture in Hero, so the content moves less when
  // it arrives; change both together.
  return (
    <RewardsScreen header={<RewardsScreen.NavBar onBack={goBack} />}>
      <Layout align="center" gap={5} spacing={5}>
        <Skeleton style={{ width: 140, height: 140, borderRadius }} />
        <Skeleton style={{ width: 120, height: 40, borderRadius }} />
        <Skeleton style={{ width: 220, height: 28, borderRadius }} />
        <Skeleton style={{ width: '100%', height: 80, borderRadius }} />
        <Skeleton style={{ width: '100%', height: 200, borderRadius }} />
      </Layout>
    </RewardsScreen>
  );
}
