/*
 * Opens the flow for putting money into a strategy or taking it out, once it is known which
 * strategy is meant. The router fixes the parameters it was opened with and provides the staking
 * form; Steps then combines the strategies on offer with the customer's allocations. That leads to
 * the amount or review step, to the screen where the customer picks a strategy, or to a notice
 * that nothing is available.
 */
import { QueryState, Screen } from '@frontend/design-system-ui-kit-mobile';
import {
  EarnMode,
  type EarnStrategy,
  isNothingFound,
  StakingFormProvider,
  useGetSingleAssetStrategies,
  useStakingForm,
} from '@frontend/earn-sdk';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useEffect, useState } from 'react';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { FeatureStack } from '../../../base/router';
import { useLateCustomerCheck } from '../../../trading/trade';

import { chooseStrategy } from './chooseStrategy';
import { EarnFlowProvider } from './EarnFlowContext';
import type { EarnFlowParams } from './params';
import { safelyGoBack } from './submission/safelyGoBack';
import { useTranslation } from './texts';

function Steps({ params }: { params: EarnFlowParams }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const form = useStakingForm();
  const strategies = useGetSingleAssetStrategies({ asset: params.asset });
  // Has three outcomes: a strategy, the word 'customer' when the choice is theirs, or nothing that
  // fits.
  const found = strategies.data && chooseStrategy(strategies.data, form.allocations, params);
  // A withdrawal may empty the strategy while its last screen still tells of it.
  const [strategy, setStrategy] = useState<EarnStrategy>();
  const isKnown = !form.isLoading && !form.isError;
  // Set during render, which React answers by rendering again at once. The check for an existing
  // strategy makes this happen a single time, so later refetches can't swap the strategy under an
  // open flow. Waiting for isKnown keeps a choice from being made before the allocations have
  // loaded.
  if (found && found !== 'customer' && !strategy && isKnown) setStrategy(found);
  const { asset, mode, entryPoint = 'Deep Link' } = params;
  const isOpenQuestion = found === 'customer' && !strategy && isKnown;
  // Navigation is a side effect and has to wait until after the render. Replacing the route takes
  // this entry out of the history, so going back does not land here and redirect again.
  useEffect(() => {
    if (!isOpenQuestion) return;
    navigation.replace('EarnStrategySelectionScreen', { asset, mode, entryPoint });
  }, [isOpenQuestion, asset, mode, entryPoint, navigation]);
  // Covers both a lookup that fails because nothing exists and one that succeeds without a fitting
  // strategy.
  const isAbsent = isNothingFound(strategies.error) || (strategies.data && !found);

  function refetch() {
    void strategies.refetch();
    form.refetch();
  }

  if (strategy) {
    return (
      <EarnFlowProvider params={params} strategy={strategy}>
        <FeatureStack
          initialRouteName={params.skipToReview ? 'EarnReview' : 'EarnAmountInput'}
          name="EarnAmountInputFlow"
        />
      </EarnFlowProvider>
    );
  }
  // Null data stands for an empty result, and is passed only when the form has loaded as well.
  // Otherwise data stays undefined, so the notice can't appear too soon. No real data is ever
  // passed, hence the children that draw nothing.
  return (
    <Screen
      hasSafeArea
      header={<Screen.NavBar onBack={() => safelyGoBack(navigation)} />}
      spacingHorizontal={5}
      testID="EarnFlowEntry"
    >
      <QueryState
        empty={{
          title: t('EARN_INPUT_FLOW.UNAVAILABLE.TITLE'),
          body: t('EARN_INPUT_FLOW.UNAVAILABLE.BODY', { asset: params.asset }),
          action: {
            text: t('EARN.ASSET_EARNING.SEE_OFFERED'),
            onPress: () => navigation.replace('BuyAndEarn'),
          },
        }}
        name="earn-flow"
        query={{
          data: isAbsent && isKnown ? null : undefined,
          isError: strategies.isError || form.isError,
          isPaused: strategies.isPaused,
          refetch,
        }}
        size="screen"
      >
        {() => null}
      </QueryState>
    </Screen>
  );
}

/**
 * Parameters with a screen belong to a step inside the stack, so they must not count as a new flow
 * even if they carry an asset.
 */
const startsFlow = (params: object): params is EarnFlowParams =>
  'asset' in params && !('screen' in params);

/** Allocates to a strategy, or takes out of it: an amount, a review, and for vaults the wallet. */
export function EarnFlowRouter() {
  const navigation = useRootNavigation();
  const params = useRouteParams<'EarnAmountInputFlow'>();
  // Opening one of the steps through the stack's own route replaces its parameters.
  const [first] = useState(params);
  // A link may leave out the mode, which then means allocating. The rest, such as skipToReview,
  // travels on to Steps unchanged.
  const { mode = EarnMode.allocate, asset = '', ...entry } = first;
  // What comes back is the customer’s own, whatever they may trade.
  useLateCustomerCheck(mode === EarnMode.allocate && 'EarnAmountInputFlow');
  const enableWithdrawalLimits = useBooleanFlag('enableDefiEarnWithdrawalLimits');

  // A link leads here too, to the allocation of another asset.
  useEffect(() => {
    // The comparison is by identity, so the parameters of the first render never trigger it. New
    // ones restart the route only if they describe a flow; opening a step leaves the current one
    // running.
    if (params !== first && startsFlow(params)) navigation.replace('EarnAmountInputFlow', params);
  }, [params, first, navigation]);

  return (
    <StakingFormProvider asset={asset} enableWithdrawalLimits={enableWithdrawalLimits}>
      <Steps params={{ ...entry, mode, asset }} />
    </StakingFormProvider>
  );
}
