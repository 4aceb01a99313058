/*
 * Puts a campaign's page together and decides whether the customer gets to see it. A certain
 * failure replaces the page with a sheet, an error in the tasks shows a message with a retry, and
 * otherwise the three sections appear. They stay in their loading state until a status other than
 * FAILED has been seen, so somebody who missed the drop doesn't glimpse the page before the sheet.
 */
import { FailureMessage, Layout } from '@frontend/design-system-ui-kit-mobile';
import type { AirdropRecord } from '@frontend/explore-content';
import { useEffect, useState } from 'react';
import { useRootNavigation } from '../../base/navigation';
import { useAirdropStatusDetails, useAirdropTaskData } from '../discoverCards';

import { AirdropDetails } from './AirdropDetails';
import { AirdropHeading } from './AirdropHeading';
import { AirdropInstructions } from './AirdropInstructions';
import { useTranslation } from './texts';

/** What each part of a campaign's page takes. */
export interface CampaignProps {
  airdrop: AirdropRecord;
  isLoading?: boolean;
}

export function AirdropDetailsViewContent({
  airdrop,
  asset,
  isLoading = false,
}: CampaignProps & { asset: string }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const status = useAirdropStatusDetails({ airdrop });
  const tasks = useAirdropTaskData({ airdrop });
  // Once true it stays true, so a status that falls back to FAILED later doesn't turn the sections
  // into skeletons again.
  const [isStatusSeen, setIsStatusSeen] = useState(false);
  // A task whose facts are still on their way counts as undone, and that is no failure yet.
  const hasFailed = status === 'FAILED' && !tasks.isLoading && !tasks.isError;

  // `replace` takes this page out of the history; with a plain push, going back from the sheet
  // would land here again.
  useEffect(() => {
    if (hasFailed) navigation.replace('AirdropFailedBottomSheet', { asset });
    else if (status !== 'FAILED') setIsStatusSeen(true);
  }, [status, hasFailed, asset, navigation]);

  // Comes before the sections, since a FAILED status proves nothing while the tasks are unknown.
  if (tasks.isError) {
    return (
      <FailureMessage
        body={t('AIRDROP.PROGRESS.ERROR.BODY')}
        onRetry={() => void tasks.refetch()}
        size="screen"
      />
    );
  }
  const shared = { airdrop, isLoading: isLoading || !isStatusSeen };
  return (
    <Layout gap={7} spacingBottom={7}>
      <AirdropHeading {...shared} />
      <AirdropInstructions {...shared} />
      <AirdropDetails {...shared} />
    </Layout>
  );
}
