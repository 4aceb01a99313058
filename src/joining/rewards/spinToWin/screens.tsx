/*
 * Wraps the game screens of the rewards package and feeds them what the app knows: route
 * parameters, dust balances, two-factor and membership status. Results flow back through
 * callbacks, which add a favourite or move the onboarding on.
 */
import { mainTfaMethodSelector } from '@frontend/monorepo-user-account-legacy';
import {
  PrimerScreen,
  SpinGameCalendarScreen,
  SpinGameInfoScreen,
  SpinGameScreen,
} from '@frontend/rewards-mobile';
import { useDispatch, useSelector } from 'react-redux';
import { useRouteParams } from '../../../base/navigation';
import { addFavourite } from '../../../base/preferences';
import { DarkTheme } from '../../../base/theme';
import {
  useIsSubscriptionPlansEnabled,
  useUserHasSubscription,
} from '../../../customer/membershipStatus';
import { useOnboardingFlowIdentityVerified } from '../../../customer/onboardingFlow';
import { useDustBalances, useSweepCooldownExpirationTime } from '../../../trading/trade';

/**
 * The route may be opened without parameters, as from a link; the source is then undefined.
 */
function SpinGamePrimer() {
  return (
    <DarkTheme lightStatusBar>
      <PrimerScreen source={useRouteParams<'SpinGamePrimer'>()?.source} />
    </DarkTheme>
  );
}

/**
 * Several hooks are called right inside the props. They run on each render in the same order, so
 * none of them may be moved behind a condition.
 */
export function SpinToWinGame() {
  const dispatch = useDispatch();
  const { hasDustBalances, dustBalances } = useDustBalances();
  return (
    <DarkTheme lightStatusBar>
      <SpinGameScreen
        cooldownExpirationTime={useSweepCooldownExpirationTime()}
        dustBalances={dustBalances[0]}
        has2FA={Boolean(useSelector(mainTfaMethodSelector))}
        hasActiveSubscriptionPlan={useUserHasSubscription().hasActiveSubscriptionPlan}
        hasDustBalances={hasDustBalances}
        isBixoPayEnabled={false}
        isBixoPayFtueRequired={false}
        isSubscriptionsPlansEnabled={useIsSubscriptionPlansEnabled()}
        onSpinToWinSuccess={(asset) => {
          // A spin can succeed without an asset, and then no favourite is added.
          if (asset) dispatch(addFavourite({ asset, asset_class: 'currency' }));
        }}
      />
    </DarkTheme>
  );
}

export const SpinToWinGameCalendar = () => <SpinGameCalendarScreen />;

function SpinToWinInfo() {
  // The refetch has to finish before the step to the next module, which is handed its result. If
  // the refetch fails, the customer stays on this screen.
  const { refetch, handleNavigateToNextModule } =
    useOnboardingFlowIdentityVerified('featuresSpinToWin');
  return (
    <DarkTheme lightStatusBar>
      <SpinGameInfoScreen onContinue={() => void refetch().then(handleNavigateToNextModule)} />
    </DarkTheme>
  );
}

/**
 * The keys have to match the route names in feature.ts, which differ from some of the component
 * names.
 */
export const screens = {
  SpinGamePrimer,
  SpinGame: SpinToWinGame,
  SpinGameCalendar: SpinToWinGameCalendar,
  SpinToWinInfoViewOnboardingFlow: SpinToWinInfo,
};
