/*
 * Shows the chosen stakes with their total and longest lock period, and runs them when the main
 * button is pressed. The amounts are frozen into a list on the first render, converted into asset
 * units and handed to useStakeAll, whose states come back in the same order and are matched to the
 * list by position. After a run the draft is zeroed for whatever may have been staked, and the
 * outcomes decide between leaving the screen, a toast and a refusal check. Another press goes on
 * with the same set of actions instead of building a new one.
 */
import type { Tone } from '@frontend/design-system-core';
import {
  Actions,
  Container,
  ErrorNotice,
  Layout,
  MainAction,
  Screen,
  Text,
  ToastService,
} from '@frontend/design-system-ui-kit-mobile';
import { useDisplayCurrency, useRefetchEarnQueries } from '@frontend/earn-sdk';
import { useAssetFormatter } from '@frontend/formatting-core';
import { useLeaveGuard } from '@frontend/hooks';
import type { MoneyState } from '@frontend/money-action';
import { getApiErrorCode } from '@frontend/monorepo-api-legacy';
import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { useStackNavigation } from '../../../base/navigation';
import { getStrategyLockPeriod, useFormatTimePeriod } from '../../../markets/earnRates';
import { StackedAssetsGroup } from '../../../markets/markets';
import { OrdersLeftShort, useRefusalCheck } from '../../../trading/trade';

import { useOpenCADisclaimer } from '../gates/useOpenCADisclaimer';
import { opensUnsettledMove } from '../inputFlow/submission/unsettledMoves';
import { ListItemWrapper } from './ListItemWrapper';
import { useStakeDraft } from './MultiAssetStakingStack';
import { useTranslation } from './texts';
import { useStakeAll } from './useStakeAll';
import { useStakeAmounts } from './useStakeAmounts';
import { toNativeAmount } from './useStakeableAssets';

/**
 * Statuses left out here, such as idle and submitting, give undefined, so their rows carry no
 * tone.
 */
const TONES: Partial<Record<MoneyState<void>['status'], Tone>> = {
  succeeded: 'positive',
  failed: 'negative',
  unknown: 'warning',
};

/**
 * An unknown state doesn't count as a refusal, because just a failed one is asked for its error.
 */
const isRefusedToCustomer = (state: MoneyState<void>) =>
  state.status === 'failed' && getApiErrorCode(state.error) === 'Permission denied';

/** The whole set before it is staked, and each asset's fate while it is. */
export function MultiAssetStakingReview() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'MultiAssetStaking'>();
  const refetchEarnQueries = useRefetchEarnQueries();
  const openCADisclaimer = useOpenCADisclaimer();
  const { typed, setTyped } = useStakeDraft();
  const { assets, amounts } = useStakeAmounts();
  // Staking changes the balances, and with them what could be staked.
  const [chosen] = useState(
    assets.flatMap((item) => {
      // An asset without an amount counts as zero and drops out. With SOL at 100 and BTC at 0, the
      // list holds SOL alone, so places in it differ from places in assets.
      const amount = amounts[item.asset] ?? 0;
      return amount > 0 ? { ...item, amount } : [];
    }),
  );
  // State i belongs to chosen[i]. This holds because chosen has no setter and useStakeAll builds
  // its actions once, from the first list it is given.
  const all = useStakeAll(
    chosen.map((item) => ({
      asset: item.asset,
      strategyId: item.strategy.id,
      amount: toNativeAmount(item, item.amount),
    })),
  );
  // What was chosen is in it, whatever another tab changes.
  const [currency] = useState(useDisplayCurrency());
  const format = useAssetFormatter(currency);
  const { formatTimePeriod } = useFormatTimePeriod();
  // With nothing chosen the leading 0 is the sole argument, and the total is 0.
  const total = Decimal.sum(0, ...chosen.map(({ amount }) => amount));
  // The longest period counts, not the sum: 3 and 21 give 21. Without the 0 an empty list would
  // give -Infinity.
  const longestWait = Math.max(0, ...chosen.map(({ strategy }) => getStrategyLockPeriod(strategy)));

  useLeaveGuard(all);
  const { checkRefusal, lock } = useRefusalCheck();

  async function stake() {
    const states = await all.stakeAll();
    // A run cut short because the customer changed gives undefined. The draft, the navigation and
    // the toasts are then left alone.
    if (!states) return;
    refetchEarnQueries();
    // Whoever goes back must not stake a second time what is staked, or may yet be.
    const staked = chosen.filter((_, place) => states[place]?.status !== 'failed');
    // The entries are set to 0 and not removed, because useStakeAmounts spreads the typed amounts
    // over the suggestions and a missing key would bring the suggestion back. If SOL was staked
    // and BTC failed, SOL becomes 0 and BTC's entry stays as it was.
    setTyped({ ...typed, ...Object.fromEntries(staked.map(({ asset }) => [asset, 0])) });
    // If all succeeded, the flow is left for EarnView. The negative toast needs a set without
    // unknown outcomes, since its text says that the assets are still in the balance, which can't
    // be said of an unknown one.
    if (states.every(({ status }) => status === 'succeeded')) {
      navigation.popTo('EarnView', { initialTab: 'bondedEarn' });
      ToastService.show({ text: t('EARN.MULTI_ASSET.SUCCESS_TOAST'), tone: 'positive' });
    } else if (!states.some(({ status }) => status === 'unknown'))
      ToastService.show({ text: t('EARN.MULTI_ASSET.FAILED_TOAST'), tone: 'negative' });
    if (states.some(isRefusedToCustomer)) checkRefusal();
  }
  function confirm() {
    const goOn = () => void stake();
    // Asked just before the first start. The search ends at the first strategy for which
    // opensUnsettledMove returns true, and nothing is staked then.
    if (
      !all.hasStarted &&
      chosen.some(({ strategy }) => opensUnsettledMove(strategy.id, navigation))
    )
      return;
    // The disclaimer receives goOn to carry on with later. It is called directly when
    // openCADisclaimer returns false, or when the set has already started, so a retry doesn't open
    // the disclaimer again.
    if (all.hasStarted || !openCADisclaimer(goOn)) goOn();
  }
  // What isn't known is never sent again, only looked up.
  const has = (wanted: MoneyState<void>['status']) =>
    all.states.some(({ status }) => status === wanted);
  // One failed beside one unknown reads RETRY, although the press handles both: the run submits
  // the failed one and resumes the unknown one.
  const next = has('unknown') && !has('failed') ? 'CHECK' : 'RETRY';
  return (
    <Screen
      footer={
        <Actions>
          <ErrorNotice text={lock?.title} />
          <MainAction
            disabled={chosen.length === 0}
            loading={all.isBusy}
            onPress={confirm}
            text={t(`EARN.MULTI_ASSET.${all.hasStarted ? next : 'CONFIRM'}`)}
            {...lock?.action}
          />
        </Actions>
      }
      header={<Screen.NavBar onBack={all.isBusy ? undefined : navigation.goBack} />}
      scrollable
      spacingHorizontal={5}
      testID="MultiAssetStakingReview"
    >
      <Screen.ScrollView>
        <Layout gap={5} spacingBottom={5} spacingTop={4}>
          <StackedAssetsGroup
            assetNames={chosen.map(({ asset }) => ({ assetName: asset, assetClass: 'currency' }))}
          />
          <Text accessibilityRole="header" type="editorial4">
            {t('EARN.MULTI_ASSET.REVIEW_TITLE', { amount: format(total) })}
          </Text>
          <Container horizontalPaddingSize="md" verticalPaddingSize="sm">
            {chosen.map(({ asset, amount }, place) => {
              // The status completes a text key as well as picking the tone, so a new status needs
              // its own entry in texts.ts.
              const status = all.states[place]?.status ?? 'idle';
              return (
                <ListItemWrapper
                  key={asset}
                  left={asset}
                  right={t(`EARN.MULTI_ASSET.STATUS.${status}`, { amount: format(amount) })}
                  tone={TONES[status]}
                />
              );
            })}
            <ListItemWrapper
              left={t('EARN.MULTI_ASSET.LONGEST_WAIT')}
              right={formatTimePeriod(longestWait)}
            />
          </Container>
          <OrdersLeftShort
            leaving={Object.fromEntries(
              chosen.map((item) => [item.asset, toNativeAmount(item, item.amount)]),
            )}
          />
          <Text tone="neutral" type="body3">
            {t('EARN.MULTI_ASSET.RISK')}
          </Text>
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
