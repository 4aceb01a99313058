/*
 * Lets a customer type a sum of money for buying or selling a bundle and sends it on to the order
 * review. `BundleDefineView` makes one form with `useBundleForm` and passes it down, so the number
 * pad, quick amounts, note and button share the same `input`, facts and shake animation. Quick
 * amounts write to `input`; a press of the button or the pad's submit reads it again, lets
 * `decideSubmit` choose the next step, and shakes, asks for a bank to be relinked, or navigates.
 */
import { sanitizeAmount, useAmount, useCloseNativeKeyboard } from '@frontend/amount-input';
import { Layout, MainAction, QueryState, Screen } from '@frontend/design-system-ui-kit-mobile';
import { usePercentFormatter } from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { useStackNavigation } from '../../../base/navigation';
import { useAssetName, useAutoConvertFormatter } from '../../../markets/markets';
import {
  AmountFrame,
  AmountNoteFrame,
  decideSubmit,
  defineViewTexts,
  FigureSkeleton,
  getQuickBuyAmounts,
  PaymentMethodButton,
  QuickAmountOptions,
  TypedAmount,
  toReviewParams,
  useRelinkBank,
  useScheduledActionLimit,
} from '../../trade';

import { useTranslation } from '../texts';
import { AmountNote } from './AmountNote';
import { checkBundleAmount } from './amountCheck';
import { HoldingRow, PartsRow } from './OrderRows';
import { ScheduleSelector } from './scheduleSelectors';
import { type BundleForm, useBundleForm } from './useBundleForm';

const { useTranslation: useDefineTranslation } = defineViewTexts;

const FRACTIONS = [0.75, 0.5, 0.25];
const PRESET_COUNT = 3;

/** Round sums for a buy in a common currency, else parts of what there is. */
function QuickAmounts({ form }: { form: BundleForm }) {
  const define = useDefineTranslation();
  const { isBuy, isRecurring, money, input, facts, decimals, shake } = form;
  // Sanitized so that the typed text can be compared, as a string, with the option values below;
  // that comparison marks the selected option.
  const typed = sanitizeAmount(useAmount(input));
  const formatAmount = useAutoConvertFormatter(money, { decimals: 'exact' });
  const formatPercent = usePercentFormatter({ decimals: 'none' });
  const max = facts.bounds?.max;
  // Rounds down so that a part can't come out above the maximum: with 10.01, two decimals and
  // 0.75, 7.5075 becomes "7.5". `toFixed` keeps very large or small results out of exponent
  // notation. An unknown maximum gives "0", and the options are disabled meanwhile.
  const partOf = (part: number) =>
    max === undefined
      ? '0'
      : Decimal.mul(max, part).toDecimalPlaces(decimals, Decimal.ROUND_DOWN).toFixed();
  const presets = isBuy ? getQuickBuyAmounts(money) : undefined;
  // Fractions stand in when `presets` is undefined, which is so for a sale and for a currency
  // without round sums. An empty list of presets would not bring them back, since `??` reacts to a
  // missing value and not to an empty one.
  const options = [
    // Nobody puts all they have into each of many buys.
    ...(isRecurring ? [] : [{ label: define.t('COMMON.MAX'), value: partOf(1) }]),
    ...(presets
      ?.slice(0, PRESET_COUNT)
      .map((sum) => ({ label: formatAmount(sum), value: String(sum) })) ??
      FRACTIONS.map((part) => ({ label: formatPercent(part), value: partOf(part) }))),
  ];
  // A part can round down to "0", such as a quarter of 0.01 at two decimals. That would be no
  // order, so the press shakes the figure and leaves what was typed as it is.
  return (
    <QuickAmountOptions
      onPress={(value: string) => (value === '0' ? shake.runFailAnimation() : input.set(value))}
      options={options.map((option) => ({
        ...option,
        disabled: max === undefined,
        selected: typed !== '' && option.value === typed,
      }))}
    />
  );
}

function useSubmit(form: BundleForm) {
  const navigation = useStackNavigation<'Trade'>();
  const relinkBank = useRelinkBank();
  const { hasReachedMaxScheduledActions } = useScheduledActionLimit();
  const { input, isReady, facts, isBuy, bundle, money, order, schedule, params, shake } = form;
  return () => {
    // Read now: a key may not have been drawn yet.
    const amount = sanitizeAmount(input.get());
    // The order inside `hasInputError` matters: `new Decimal` throws on empty text, so emptiness
    // is tested first. Zero has a test of its own because `checkBundleAmount` returns nothing
    // while the bounds are unknown.
    const next = decideSubmit({
      isDisabled: !isReady,
      hasInputError:
        !amount || new Decimal(amount).isZero() || checkBundleAmount(amount, facts) !== undefined,
      paymentMethod: form.paymentMethod,
      isEditing: params.editingScheduledOrderSession !== undefined,
      scheduledOrderType: form.isRecurring ? 'recurring' : undefined,
      hasReachedMaxScheduledActions,
      warnsOfDayTrading: false,
    });
    switch (next.step) {
      case 'shake':
        return shake.runFailAnimation();
      case 'relinkBank':
        return relinkBank(next.itemId);
      case 'limitReached':
        return navigation.navigate('ScheduledLimitsReached');
      case 'review': {
        // The direction decides which side is spent, while `inputAsset` stays money both ways,
        // because the typed figure is money even when a bundle is sold.
        const [spendAsset, receiveAsset] = isBuy ? [money, bundle] : [bundle, money];
        const { tradeType } = order;
        const { editingScheduledOrderSession } = params;
        // `lacksMoneyFor` gets the amount read at this press, so the review's figure and its
        // shortage flag describe the same sum.
        return navigation.navigate(
          'Review',
          toReviewParams(
            { tradeType, spendAsset, receiveAsset, inputAsset: money, amount },
            { ...schedule, editingScheduledOrderSession, lacksMoney: form.lacksMoneyFor(amount) },
          ),
        );
      }
    }
  };
}

function Submit({ form, onPress }: { form: BundleForm; onPress: () => void }) {
  const define = useDefineTranslation();
  // An empty field disables the button, but a zero or refused amount doesn't: that press goes
  // through to `decideSubmit`, which is told of the input error.
  const isEmpty = useAmount(form.input) === '';
  return (
    <MainAction
      disabled={!form.isReady || isEmpty}
      onPress={onPress}
      text={define.t('PTL.INPUT.REVIEW_ORDER')}
    />
  );
}

function Body({ form }: { form: BundleForm }) {
  // The button and the frame's `onSubmit` share this handler. The second path doesn't pass through
  // the button's `disabled`, which is why `useSubmit` hands `isReady` to `decideSubmit` as well.
  const submit = useSubmit(form);
  return (
    <AmountFrame
      figure={
        <>
          {form.isBuy && <ScheduleSelector form={form} />}
          <TypedAmount asset={form.money} input={form.input} shake={form.shake} />
          <AmountNoteFrame>
            <AmountNote form={form} />
          </AmountNoteFrame>
        </>
      }
      footer={
        <Layout spacingHorizontal={5}>
          <Submit form={form} onPress={submit} />
        </Layout>
      }
      input={form.input}
      maxDecimals={form.decimals}
      onRefused={form.shake.runFailAnimation}
      onSubmit={submit}
      quickAmounts={<QuickAmounts form={form} />}
    >
      <PartsRow form={form} />
      {form.isBuy ? <PaymentMethodButton {...form.choice} /> : <HoldingRow form={form} />}
    </AmountFrame>
  );
}

/** The amount of a bundle's order, always in money: a bundle has no units. */
export function BundleDefineView() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'Trade'>();
  // Kept from the first render, so the bar doesn't switch between close and back if the stack's
  // index changes while this screen stays mounted.
  const [isFirstScreen] = useState(() => navigation.getState().index === 0);
  const form = useBundleForm();
  const { isBuy, bundle } = form;
  useCloseNativeKeyboard();
  const name = useAssetName(bundle) ?? bundle.asset;
  return (
    <Screen
      bottomPadding={false}
      hasSafeArea
      header={
        <Screen.NavBar
          {...(isFirstScreen ? { onClose: navigation.goBack } : { onBack: navigation.goBack })}
          title={t(isBuy ? 'BUNDLES.DEFINE.TITLE.BUY' : 'BUNDLES.DEFINE.TITLE.SELL', { name })}
        />
      }
      testID="BundleDefineView"
    >
      {/* Stocks take and bring dollars, and before that is known, other money could be typed. */}
      {!form.isTypeSettled ? (
        <FigureSkeleton />
      ) : isBuy ? (
        <QueryState name="bundle-define" query={form.query} size="screen">
          {() => <Body form={form} />}
        </QueryState>
      ) : (
        <Body form={form} />
      )}
    </Screen>
  );
}
