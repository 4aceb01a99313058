/*
 * Lets the customer pick one of an asset's strategies, to put money in or to take it out, and
 * leads on to the amount. The mode from the route decides which strategies are offered, which
 * title is shown and whether the cards show an allocation. Only the chosen id is kept as state;
 * the strategy is looked up in the current offer on each render, so one that drops out of the
 * offer is no longer selected.
 */
import {
  Actions,
  Layout,
  MainAction,
  QueryState,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import {
  EarnMode,
  type EarnStrategyWithAllocation,
  isRestakingStrategy,
  isTimedStrategy,
} from '@frontend/earn-sdk';
import { useState } from 'react';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { getHighestRate, useIsAprToApyEnabled } from '../../../markets/earnRates';

import { useFixedRateIntroScreen } from '../deepLinks/useFixedRateIntroScreen';
import {
  getOpenStrategies,
  getReleasableStrategies,
  useOfferedStrategies,
} from '../openStrategies';
import { StrategyCard } from './StrategyCard';
import { useTranslation } from './texts';

/** Those that take part in what the customer wants to do, the best rate first. */
function getChoices(
  asset: string,
  mode: EarnMode,
  strategies: readonly EarnStrategyWithAllocation[],
  preferApy: boolean,
) {
  // getHighestRate takes a list, so a list of one gives the strategy's own rate.
  const rateOf = (strategy: EarnStrategyWithAllocation) => getHighestRate([strategy], preferApy);
  const isIn = mode === EarnMode.allocate;
  // Any mode other than allocate is treated as taking money out.
  const choices = (isIn ? getOpenStrategies : getReleasableStrategies)(asset, strategies);
  // toSorted leaves the helper's list as it was. For rates of 3 and 5 the difference is 2, which
  // puts the 5 first.
  return choices.toSorted((one, other) => rateOf(other) - rateOf(one));
}

/** For an asset that can earn in several ways. */
export function EarnStrategySelectionScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { asset, mode, entryPoint } = useRouteParams<'EarnStrategySelectionScreen'>();
  const isWithdrawal = mode === EarnMode.deallocate;
  const { openFixedRateIntroScreen } = useFixedRateIntroScreen();
  const preferApy = useIsAprToApyEnabled();
  const { strategies, isKnown, ...query } = useOfferedStrategies();
  // Undefined means that the offer isn't known yet, while an empty list is an answer and has a
  // text of its own.
  const offered = isKnown ? getChoices(asset, mode, strategies, preferApy) : undefined;
  // Stays undefined when a single strategy is offered and not pressed: the lookup below then
  // accepts it without a choice.
  const [chosenId, setChosenId] = useState<string>();
  // The best rate carries the most risk: the customer chooses it, and not we for them.
  const selected = offered?.find(({ id }) => id === chosenId || offered.length === 1);

  function proceed() {
    if (!selected) return;
    // Kept as a function because it runs either at once or later, when the intro screen confirms.
    const onConfirm = () =>
      navigation.navigate('EarnAmountInputFlow', {
        mode,
        asset,
        strategyId: selected.id,
        restaking: isRestakingStrategy(selected),
        entryPoint,
      });
    // Only putting money into a timed strategy goes by way of the fixed-rate intro. A withdrawal
    // from the same strategy goes straight to the amount.
    if (!isWithdrawal && isTimedStrategy(selected)) {
      openFixedRateIntroScreen({ maxApy: getHighestRate([selected], preferApy), onConfirm });
    } else onConfirm();
  }
  return (
    <Screen
      footer={
        <Actions>
          <MainAction
            disabled={!selected}
            onPress={proceed}
            text={t('EARN.SELECT_STRATEGY.CONTINUE')}
          />
        </Actions>
      }
      header={<Screen.NavBar onBack={navigation.goBack} />}
      scrollable
      spacingHorizontal={5}
      testID="EarnStrategySelection"
    >
      <Screen.ScrollView>
        <Layout gap={5} spacingBottom={5} spacingTop={4}>
          <Text accessibilityRole="header" type="editorial4">
            {t(`EARN.SELECT_STRATEGY.${isWithdrawal ? 'WITHDRAWAL_TITLE' : 'TITLE'}`, { asset })}
          </Text>
          <QueryState
            empty={{ body: t('EARN.SELECT_STRATEGY.NONE') }}
            name="earn-strategies"
            query={{ ...query, data: offered }}
          >
            {(strategies) => (
              <Layout accessibilityRole="radiogroup" gap={3}>
                {strategies.map((strategy) => (
                  <StrategyCard
                    allocation={isWithdrawal ? strategy.allocation : undefined}
                    key={strategy.id}
                    onInfo={() => navigation.navigate('HybridStrategyInfoSheet', { strategy })}
                    onSelect={setChosenId}
                    selectedStrategyId={selected?.id}
                    strategy={strategy}
                  />
                ))}
              </Layout>
            )}
          </QueryState>
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
