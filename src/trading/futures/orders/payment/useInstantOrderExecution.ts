import { droplet$ } from '@frontend/app-core';
import { type PaymentData, type PtlQuote, QuoteExpiredError, TfaError } from '@frontend/cts-core';
import { type MoneyOutcome, type MoneyState, whileMoneyMoves } from '@frontend/money-action';
import { watchCustomer } from '@frontend/storage';
import { getKey } from '@frontend/trade-foundation';
import { Decimal } from 'decimal.js';
import { useRef, useState } from 'react';
import { FUTURES_PAYMENT_CURRENCY, isRestrictedFromFutures$ } from '../../../../markets/futures';
import { portfolioDetailAssetMap$ } from '../../../../markets/markets';
import { useCustomerCheck, useRefusalCheck, useTradeCode } from '../../../trade';

import { futuresAuthService } from '../../auth/futuresAuthService';
import { BALANCE_TOLERANCE } from '../../balances/futuresBalances';
import { loadFuturesPositions } from '../../positions/loadFuturesPositions';
import { isTradingDisabled$ } from '../../status/statusStore';
import { futuresOrders, hasOppositePosition$ } from '../futuresOrders';
import { toReviewedMargin } from '../orderFigures';
import { buildOrderPayload, withTickSize } from '../orderPayload';
import { useOrderGroup } from '../placement';
import type { FuturesPaymentMethod } from '../types';
import { useHandleOrderError } from '../useHandleOrderError';
import { instantBalanceWatcher } from './instantBalanceWatcher';
import { INTERMIDIATE_INSTANT_PAYMENT_METHOD } from './instantPayments';
import { toOrderErrorMessage } from './orderErrors';
import { useSubmittableForm } from './orderForm';
import { useConversionQuote } from './useConversionQuote';
import { useNextRender } from './useNextRender';
import { useWalletPurchase } from './useWalletPurchase';

const { store, actions } = futuresOrders;

export interface Money {
  asset: string;
  amount: string;
}

interface Step<Result> {
  getState: () => MoneyState<Result>;
  resume: () => Promise<MoneyOutcome<Result> | undefined>;
}

/** What ended the run before there was a position; nothing where a screen of its own tells. */
class Interruption extends Error {}

const toCash = (asset: string): FuturesPaymentMethod => ({
  asset: { asset, asset_class: 'currency', subclass: 'fiat' },
  inputAsset: asset,
  instant: false,
});
export const DOLLARS = toCash(FUTURES_PAYMENT_CURRENCY);
const STABLECOIN: FuturesPaymentMethod = { ...INTERMIDIATE_INSTANT_PAYMENT_METHOD, instant: false };

type OrderStep = 'PAYING' | 'CONVERTING' | 'OPENING';

function toStep(isBuying: boolean, isConverting: boolean): OrderStep {
  if (isBuying) return 'PAYING';
  return isConverting ? 'CONVERTING' : 'OPENING';
}

const FROM_BALANCE: PaymentData = { funding_type: 'balance' };

const NO_QUOTE = droplet$<PtlQuote | null>(null);

const nameOf = (method: FuturesPaymentMethod | null): string | undefined =>
  method?.instant ? method.data?.name : method?.asset.asset;

const balanceOf = (asset: string): number =>
  portfolioDetailAssetMap$.peek()[getKey({ asset, asset_class: 'currency' })]?.total_cash_balance ??
  0;

/** Finds out how a step that is open has ended, and only otherwise takes it. */
async function settle<Result>(
  step: Step<Result>,
  take: () => Promise<MoneyOutcome<Result> | undefined>,
): Promise<Result> {
  const outcome = await (step.getState().status === 'unknown' ? step.resume() : take());
  if (outcome?.status === 'failed') throw outcome.error;
  if (outcome?.status !== 'succeeded') throw new Interruption();
  return outcome.result;
}

/** A trade that only lacks a code can still have its price. */
const hasFailed = (error: Error | undefined) => error !== undefined && !(error instanceof TfaError);

async function ensureSession(): Promise<void> {
  if (futuresAuthService.isSignedIn.peek()) return;
  let reason: string | undefined;
  await futuresAuthService.acceptTermsAndConditions((message) => {
    reason = message;
  });
  if (reason) throw new Error(reason);
  // Until then the app can't tell what the customer holds there, and `checkOrder` asks for it.
  await loadFuturesPositions();
}

/** What the venue is sure to refuse is told before any money moves for it. */
function checkOrder(): void {
  if (isRestrictedFromFutures$.peek()) throw new Error('Account:Restricted');
  if (isTradingDisabled$.peek()) throw new Error('Service:Maintenance');
  if (hasOppositePosition$.peek()) throw new Error('Order:Opposite position');
}

/**
 * Sends the order, by way of a purchase and a conversion where it needs them. After each step the
 * draft pays from where the money is by then, so that trying again repeats only what is missing.
 */
export function useInstantOrderExecution({ onOpened }: { onOpened: (payer: string) => void }) {
  const form = useSubmittableForm();
  const purchase = useWalletPurchase(form.paymentMethod, form.initialMargin);
  const conversion = useConversionQuote(form);
  const group = useOrderGroup();
  const { handleOrderError, isSubmissionBlockedAfterError } = useHandleOrderError();
  const secondFactor = useTradeCode();
  const mayTrade = useCustomerCheck();
  const { checkRefusal } = useRefusalCheck();
  /** Where the money is after a step that went well. */
  const [moved, setMoved] = useState<Money>();
  const { latest, waitFor } = useNextRender({ purchase, conversion, secondFactor, moved });
  const [isRunning, setIsRunning] = useState(false);
  const running = useRef(false);
  const payer = useRef<string>(undefined);
  const hasLeft = useRef<() => boolean>(() => false);
  /** Before the step that is open, so that what it brings can be told. */
  const balance = useRef(0);

  function noteBalance(step: Step<unknown>, asset: string) {
    if (step.getState().status !== 'unknown') balance.current = balanceOf(asset);
  }

  function payFrom(method: FuturesPaymentMethod, amount: string) {
    if (hasLeft.current()) throw new Interruption();
    actions.selectPaymentMethod(method);
    actions.enterAmount(amount);
  }

  async function arrive(method: FuturesPaymentMethod, amount: string) {
    const { asset } = method.asset;
    payFrom(method, amount);
    setMoved({ asset, amount });
    const expected = Decimal.add(balance.current, amount).minus(BALANCE_TOLERANCE).toNumber();
    const { success } = await instantBalanceWatcher.waitForAssetBalanceChange(asset, expected);
    if (hasLeft.current()) throw new Interruption();
    if (!success) throw new Error('Balance:Late');
  }

  /** An order may take two trades, each with a code of its own. */
  async function trade(
    execute: typeof purchase.execute,
    authorize: () => Promise<PaymentData | undefined>,
  ) {
    const result = await settle(execute, async () => {
      const payment = await authorize();
      // The customer has closed the wallet, or is gone.
      if (!payment || hasLeft.current()) return undefined;
      return execute.submit({ ...payment, ...latest.current.secondFactor.confirmation });
    }).catch((error: unknown) => {
      throw secondFactor.isAskedBy(error) ? new Interruption() : error;
    });
    execute.reset();
    secondFactor.forget();
    return result;
  }

  async function buyStablecoin() {
    const { firm, execute, authorize } = latest.current.purchase;
    if (!firm) throw new Interruption();
    noteBalance(execute, STABLECOIN.inputAsset);
    try {
      await trade(execute, () => authorize().catch(() => undefined));
    } catch (error) {
      // The card has been charged, too late for the price: its money lies in the balance.
      if (error instanceof QuoteExpiredError && error.isDeposit) {
        const { asset, amount } = firm.spend;
        payFrom(toCash(asset), amount);
        setMoved({ asset, amount });
      }
      throw error;
    }
    await arrive(STABLECOIN, firm.receive.amount);
  }

  async function convertToDollars() {
    const { paymentMethod, initialMargin } = store.activeForm.peek();
    const ready = await waitFor(({ conversion: next }) =>
      next.firm || next.quote.error ? next : undefined,
    );
    if (!ready?.firm) throw ready?.quote.error ?? new Error('Quote:Missing');
    const { firm, execute } = ready;
    noteBalance(execute, FUTURES_PAYMENT_CURRENCY);
    const { queued_order } = await trade(execute, async () => FROM_BALANCE);
    const margin = toReviewedMargin({ paymentMethod, initialMargin }, { quote: firm });
    if (queued_order) {
      // The market has closed meanwhile. The stocks are as good as sold, and must not be sold again.
      payFrom(DOLLARS, margin);
      throw new Error('Order:Queued');
    }
    await arrive(DOLLARS, margin);
  }

  async function openPosition() {
    const { activeForm, activeInstrument, limits } = store.peek();
    if (!activeInstrument || limits.stopLossPrice === null) throw new Interruption();
    const { stopLossPrice, takeProfitPrice } = limits;
    const order = buildOrderPayload(
      activeForm,
      withTickSize(activeInstrument, stopLossPrice),
      activeForm.initialMargin,
      stopLossPrice,
      takeProfitPrice ?? undefined,
    );
    await settle(group, () => group.submit(order));
  }

  async function run() {
    const isOpen = (step: Step<unknown>) => step.getState().status === 'unknown';
    const { purchase: buying, conversion: converting } = latest.current;
    if (!isOpen(group)) await ensureSession();
    if (![buying.execute, converting.execute, group].some(isOpen)) {
      if (!mayTrade()) throw new Interruption();
      checkOrder();
    }
    payer.current ??= nameOf(store.activeForm.peek().paymentMethod);
    if (store.activeForm.peek().paymentMethod?.instant) await buyStablecoin();
    if (store.activeForm.peek().paymentMethod?.asset.asset !== FUTURES_PAYMENT_CURRENCY) {
      await convertToDollars();
    }
    await openPosition();
  }

  async function submit(): Promise<void> {
    if (running.current) return;
    running.current = true;
    hasLeft.current = watchCustomer();
    setIsRunning(true);
    store.loading.submittingOrder.set(true);
    store.errors.orderSubmission.set(null);
    const failure = await whileMoneyMoves(run).then(
      () => undefined,
      (error: unknown) => error,
    );
    running.current = false;
    setIsRunning(false);
    if (hasLeft.current()) return;
    store.loading.submittingOrder.set(false);
    if (failure === undefined) return onOpened(payer.current ?? FUTURES_PAYMENT_CURRENCY);
    if (failure instanceof Interruption) return;
    const message = toOrderErrorMessage(failure);
    store.errors.orderSubmission.set(message);
    handleOrderError(message, latest.current.moved !== undefined);
    // Who has nothing to do may only close positions, and reads so.
    if (message === 'Account:Restricted') checkRefusal(() => {});
  }

  const priced = [purchase, conversion].find(({ isNeeded }) => isNeeded);
  const steps = [purchase.execute.state, conversion.execute.state, group.state];
  const open = steps.find(({ status }) => status === 'unknown');
  return {
    purchase,
    submit,
    step: toStep(purchase.isNeeded, conversion.isNeeded),
    quoteAmount: toReviewedMargin(form, priced && { quote: priced.firm }),
    quote$: priced?.quote$ ?? NO_QUOTE,
    /** At which the payment becomes dollars. Nothing is asked for where dollars are paid. */
    price: {
      error: priced?.quote.error ?? null,
      isLoading: priced?.quote.isFetching === true,
      isExpired:
        priced !== undefined &&
        (priced.quote.isExpired || hasFailed(priced.execute.error)) &&
        !priced.quote.isFetching,
      refresh: async () => priced?.quote.refetch({ throwOnError: true }),
    },
    secondFactor,
    isRunning,
    isSubmissionBlockedAfterError,
    moved,
    /** How a step has ended isn't known: `submit` finds out, and goes on from there. */
    unknown: open?.status === 'unknown' ? open : undefined,
  };
}
