/*
 * Suggests a fixed set of coins for the watchlist as one module of the onboarding flow. The coins
 * load through a query that fills the list, while the flow's hook supplies the title's variant and
 * the way onward. The continue button lies outside the query's state, so it doesn't wait for the
 * coins.
 */
import {
  Container,
  FormScreen,
  LoadingSpinner,
  QueryState,
} from '@frontend/design-system-ui-kit-mobile';
import { useWatchlistBuilderUserInteraction, WatchlistRow } from '../../../markets/search';

import { useTranslation } from './texts';
import { useCoins } from './useCoins';
import { useOnboardingFlowEmailVerificationSuccess } from './useOnboardingFlowEmailVerification';

/**
 * Kept outside the component, so `useCoins` gets the same array on every render.
 */
const SUGGESTED_COINS = ['BTC', 'ETH', 'SOL', 'XRP', 'ADA', 'DOGE', 'LINK', 'DOT'];

export function OnboardingWatchList() {
  const { t } = useTranslation();
  const { isFirstModule, handleNavigateToNextModule } =
    useOnboardingFlowEmailVerificationSuccess('watchList');
  const { setUserInteractedWithWatchlistBuilder } = useWatchlistBuilderUserInteraction();
  const coins = useCoins(SUGGESTED_COINS);

  // Continuing counts as an interaction even if no row was touched. The mark is set before the
  // navigation, while this screen is still the current one.
  function accept() {
    setUserInteractedWithWatchlistBuilder(true);
    handleNavigateToNextModule();
  }
  return (
    <FormScreen
      buttonText={t('ONBOARDING.ENGAGE.CONTINUE')}
      isSubmitting={false}
      onSubmit={accept}
      testID="OnboardingWatchList"
      text={t('ONBOARDING.ENGAGE.WATCH_LIST.BODY')}
      title={t(`ONBOARDING.ENGAGE.WATCH_LIST.${isFirstModule ? 'FIRST_TITLE' : 'TITLE'}`)}
    >
      <QueryState name="SuggestedCoins" query={coins} skeleton={<LoadingSpinner />}>
        {(assets) => (
          <Container horizontalPaddingSize="md" verticalPaddingSize="sm">
            {assets.map((asset) => (
              <WatchlistRow key={asset.asset} asset={asset} />
            ))}
          </Container>
        )}
      </QueryState>
    </FormScreen>
  );
}
