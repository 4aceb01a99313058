/*
 * Takes an amount in the strategy's own asset, for allocating as well as for taking out. What can
 * be moved depends on the mode; the typed text is compared with it by `checkAmount`, and the
 * result drives the note, its tone and the button alike. A fine amount is written to the draft
 * before the review opens. Whoever holds none of the asset gets a button to buy it instead.
 */
import {
  AmountKeypad,
  sanitizeAmount,
  useAmount,
  useAmountInput,
  useShake,
} from '@frontend/amount-input';
import { Actions, Button } from '@frontend/design-system-ui-kit-mobile';
import {
  EarnMode,
  getMaximumDeallocationAmount,
  getRoomUnderCap,
  isRestakingStrategy,
  useGetSingleAssetInfo,
  useStakingForm,
} from '@frontend/earn-sdk';
import { toPlainText, useAssetFormatter, useLimitFormatters } from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import { useStackNavigation } from '../../../../base/navigation';
import { getMaxAssetDecimals } from '../../../../markets/markets';
import { useBuyCryptoCallback } from '../../../../trading/trade';

import { useDescribeWithdrawal } from '../../withdrawal/useDescribeWithdrawal';
import { useEarnFlow } from '../EarnFlowContext';
import { useTranslation } from '../texts';
import { useAmountTexts } from '../useAmountTexts';
import { AmountField } from './AmountField';
import { type AmountCheck, checkAmount } from './checkAmount';
import { EarnConfirmAmountButton } from './EarnConfirmAmountButton';
import { EarnKeyboardOptions } from './EarnKeyboardOptions';
import { useFormatEarnInputAmount } from './useFormatEarnInputAmount';

/** Of the strategy's asset, how much can be moved now. */
function useAvailableAmount(): number {
  const { mode, strategy, allocation } = useEarnFlow();
  const { getAvailableAmount } = useStakingForm();
  // Taking out is bounded by what the allocation can release, and without an allocation that is
  // nothing.
  if (mode === EarnMode.deallocate) {
    return allocation ? getMaximumDeallocationAmount(allocation) : 0;
  }
  // Restaking moves what is already bonded, so it draws on that balance and not on the main one.
  return getAvailableAmount({
    selectedStrategyId: strategy.id,
    selectedBalanceId: isRestakingStrategy(strategy) ? 'bonded' : 'main',
  });
}

/** What is there to allocate, whether or not the strategy takes it. */
function useFreeBalance(): Decimal {
  // Either balance may be missing and then counts as 0. What is on hold is subtracted, so 100 with
  // 30 on hold leaves 70.
  const { main = 0, hold = 0 } = useStakingForm().balances;
  return Decimal.sub(main, hold);
}

/**
 * Turns the result of the check into the line under the figure. An empty field tells what is
 * available, and a fine amount gets the description of the withdrawal.
 */
function useNote(check: AmountCheck, available: number): string {
  const { t } = useTranslation();
  const { mode, asset, strategy, allocation } = useEarnFlow();
  const { formatMinimum } = useLimitFormatters(asset);
  const formatHeld = useAssetFormatter(asset, { rounding: 'down', isOwn: true });
  const describeWithdrawal = useDescribeWithdrawal();
  const isAllocating = mode === EarnMode.allocate;
  // Being at the cap is told apart from holding too little, since both make `available` the
  // smaller number. A strategy without a cap gives undefined here and counts as not full.
  const isFull = isAllocating && getRoomUnderCap(strategy, allocation)?.isZero();
  // True when the strategy takes less than the user holds: with 100 free and 60 available, the
  // limit comes from elsewhere and the wording changes. Restaking is left out because the free
  // balance is not what it draws on.
  const hasMore = useFreeBalance().gt(available) && isAllocating && !isRestakingStrategy(strategy);
  switch (check) {
    case 'empty':
      return t('EARN_INPUT_FLOW.INPUT.AVAILABLE', { amount: formatHeld(available) });
    case 'tooMuch':
      if (isFull) return t('EARN_INPUT_FLOW.ERROR.USER_CAP_OVERFLOW');
      return t(`EARN_INPUT_FLOW.INPUT.${hasMore ? 'BUY_TOO_MUCH' : 'TOO_MUCH'}`, {
        amount: formatHeld(available),
      });
    case 'tooLittle':
      return t('EARN_INPUT_FLOW.INPUT.TOO_LITTLE', { amount: formatMinimum(strategy.user_min) });
    case 'leavesTooLittle':
      return t('EARN_INPUT_FLOW.INPUT.LEAVES_TOO_LITTLE', {
        amount: formatMinimum(strategy.user_min),
      });
    default:
      // Only what is taken out is past its term.
      return describeWithdrawal(strategy, mode === EarnMode.deallocate ? allocation : undefined);
  }
}

/** An amount of the strategy's own asset. */
export function NativeAmountStep() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'EarnAmountInputFlow'>();
  const { mode, asset, strategy, draft, setDraft } = useEarnFlow();
  const { data: info } = useGetSingleAssetInfo({ asset });
  const formatInputAmount = useFormatEarnInputAmount(info);
  const shake = useShake();
  const input = useAmountInput(draft.nativeAmount);
  // Sanitized before any arithmetic, since text in the middle of typing need not be a finished
  // number.
  const entered = sanitizeAmount(useAmount(input));
  const available = useAvailableAmount();
  // The field shows few decimals, and "Max" leaves nothing behind them.
  const all = toPlainText(available) ?? '';
  // Swaps the trimmed figure for the exact one. With 1.23456789 available and 6 decimals allowed,
  // "Max" shows 1.234567; that equals the trimmed maximum, so 1.23456789 is used and no dust stays
  // behind. The test for more than 0 keeps an empty field from turning into a zero amount.
  const amount =
    Number(entered) > 0 && Number(entered) === Number(formatInputAmount(all)) ? all : entered;
  const inDisplay = useAmountTexts(asset).formatInDisplay(amount || 0);
  // Checks the swapped amount, so that "Max" leaves a rest of exactly 0 and isn't refused for
  // leaving less than the minimum.
  const check = checkAmount(amount, { mode, available, minimum: strategy.user_min });
  const note = useNote(check, available);
  const isFine = check === 'fine';
  // A link leads here whatever is held. Who has staked all of it may still stake it again.
  const lacksAsset =
    useFreeBalance().lte(0) && mode === EarnMode.allocate && !isRestakingStrategy(strategy);
  // Used only by the button that replaces the confirmation when there is nothing to allocate.
  const { buy } = useBuyCryptoCallback({ asset });

  function review() {
    if (!isFine) return;
    // Saves `amount` and not `entered`, or the digits beyond the field's decimals would be lost
    // after "Max".
    setDraft({ nativeAmount: amount });
    navigation.navigate('EarnReview');
  }
  return (
    <>
      <AmountField
        asset={asset}
        equivalent={inDisplay && `≈ ${inDisplay}`}
        input={input}
        isNoteError={!isFine && check !== 'empty'}
        note={note}
        shake={shake}
      />
      <AmountKeypad
        input={input}
        keyboardOptions={
          <EarnKeyboardOptions
            maxAmount={available}
            onAmountChange={(share) => input.set(formatInputAmount(share))}
          />
        }
        maxDecimals={getMaxAssetDecimals(info, 'funding')}
        onRefused={shake.runFailAnimation}
        variant="fullScreen"
      />
      <Actions>
        {lacksAsset ? (
          <Button
            onPress={() => void buy()}
            size="xxl"
            text={t('EARN_INPUT_FLOW.ACTIONS.BUY_FIRST', { asset })}
          />
        ) : (
          <EarnConfirmAmountButton disabled={!isFine} onConfirm={review} />
        )}
      </Actions>
    </>
  );
}
