import { useNotification, useOneFundingExternal } from '@frontend/funding-mobile';
import type { ExitPoint, OneFundingDepHooks } from '@frontend/funding-sdk';
import { useFocusEffect } from '@react-navigation/native';
import { openSupportArticle } from '../../assetView/notices/openSupportArticle';
import { openRoute } from '../../navigation';
import { openArticle } from '../../support/openArticle';

/** Each opens over the flow, to which the customer comes back. */
function navigateToExitPoint(exitPoint: ExitPoint): void {
  switch (exitPoint.type) {
    case 'supportArticle':
      return openArticle(exitPoint.articleId);
    case 'externalUrl':
      return void openSupportArticle(exitPoint.url);
    case 'support':
      return openRoute('FundingSupportPanel');
    case 'twoFactorSetup':
      return openRoute('Security');
  }
}

function useNavigateToDeposit() {
  const { startOneFunding } = useOneFundingExternal();
  return {
    isEnabled: true,
    handleNavigateToDeposit: () =>
      startOneFunding({ type: 'deposit' }, { shouldClosePreviouslyOpened: true }),
  };
}

export const oneFundingHooks: OneFundingDepHooks = {
  useFocusEffect,
  useNavigateToDeposit,
  useNavigateToExitPoint: () => navigateToExitPoint,
  useNotification,
};
