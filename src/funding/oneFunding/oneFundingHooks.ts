/*
 * Gives the funding SDK the app's side of its flow: focus, notifications, a fresh deposit and the
 * ways out to help or security screens. The SDK receives them as one object of hooks.
 */
import { useNotification, useOneFundingExternal } from '@frontend/funding-mobile';
import type { ExitPoint, OneFundingDepHooks } from '@frontend/funding-sdk';
import { useFocusEffect } from '@react-navigation/native';
import { openSupportArticle } from '../../assetView/notices/openSupportArticle';
import { openRoute } from '../../navigation';
import { openArticle } from '../../support/openArticle';

/** Each opens over the flow, to which the customer comes back. */
function navigateToExitPoint(exitPoint: ExitPoint): void {
  // The last branch takes whatever type is left: 'support' opens the support panel, and any other
  // type lands on the security screen.
  if (exitPoint.type === 'supportArticle') openArticle(exitPoint.articleId);
  else if (exitPoint.type === 'externalUrl') void openSupportArticle(exitPoint.url);
  else openRoute(exitPoint.type === 'support' ? 'FundingSupportPanel' : 'SecurityAboveEverything');
}

function useNavigateToDeposit() {
  const { startOneFunding } = useOneFundingExternal();
  return {
    isEnabled: true,
    // Closes the flow opened before, so that a new deposit doesn't stack on top of it.
    handleNavigateToDeposit: () =>
      startOneFunding({ type: 'deposit' }, { shouldClosePreviouslyOpened: true }),
  };
}

export const oneFundingHooks: OneFundingDepHooks = {
  useFocusEffect,
  useNavigateToDeposit,
  // Returns the same module-level function on each render, so it is stable as a dependency.
  useNavigateToExitPoint: () => navigateToExitPoint,
  useNotification,
};
