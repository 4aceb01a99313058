/*
 * Lets the customer type an amount in US dollars, choose a leverage and place a buy order.
 * `PropBuyPanel` waits for the account, the pair and the fees, then hands them to `OrderForm` with
 * the asks of the book. On each render the form makes one draft of what is typed and loaded;
 * `checkBuy` turns it into a preview or a reason, and these steer the texts and the button. The
 * outcome of a submitted order leads to a toast, an error notice or the screen for an unknown
 * outcome.
 */
import {
  AmountKeypad,
  HeroAmount,
  QuickAmountChips,
  toHeroParts,
  useAmount,
  useAmountInput,
  useShake,
} from '@frontend/amount-input';
import { useIsDense } from '@frontend/design-system-core';
import {
  Actions,
  combineQueries,
  ErrorNotice,
  Layout,
  MainAction,
  QueryState,
  Screen,
  SegmentedControl,
  StateMessage,
  TableRow,
  Text,
  ToastService,
  UnknownOutcome,
} from '@frontend/design-system-ui-kit-mobile';
import {
  DEFAULT_FALLBACK,
  useAssetFormatter,
  usePercentFormatter,
  usePriceFormatter,
} from '@frontend/formatting-core';
import { useLeaveGuard } from '@frontend/hooks';
import { useIsMoneyMoving } from '@frontend/money-action';
import {
  isInsufficientInitialMarginError,
  type PropBookLevel,
  parsePropsError,
  useBuyOrder,
} from '@frontend/props-trading';
import type { ExternalPair, PropAccount } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { randomUUID } from 'expo-crypto';
import { useEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import Animated from 'react-native-reanimated';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { type BuyCheck, type BuyDraft, checkBuy, mostAffordable } from './buyCheck';
import { t as toastText, useTranslation } from './texts';
import { usePropsMarket } from './usePropsMarket';

/**
 * Lets short content fill the scroll view, so that the amount sits in the middle, while taller
 * content can still scroll.
 */
const GROWING = { flexGrow: 1 };
/** What is free goes with the prices, which move until the order is there. */
const MAX_SHARE = 0.99;
const QUICK_SHARES = [0.5, 0.25, 0.1];
const DECIMALS = 2;

/**
 * Has no text for `empty` and `ready`; the form then shows the available margin in its place. The
 * limits are amounts before leverage, so they compare directly with what is typed. A minimum order
 * of 10 at 3× is given as 3.34, because 3.33 × 3 = 9.99 would still be too little.
 */
function useReason(check: BuyCheck): string | undefined {
  const { t } = useTranslation();
  const format = useAssetFormatter('USD', { decimals: DECIMALS });
  const formatBalance = useAssetFormatter('USD', { decimals: DECIMALS, isOwn: true });
  switch (check.status) {
    case 'too_little':
      return t('PROPS.BUY.TOO_LITTLE', { limit: format(check.limit) });
    case 'too_much':
      return t('PROPS.BUY.TOO_MUCH', { limit: format(check.limit) });
    case 'no_margin':
      return t('PROPS.BUY.NO_MARGIN', { limit: formatBalance(check.limit) });
    case 'no_price':
      return t('PROPS.BUY.NO_PRICE');
    default:
      return undefined;
  }
}

function Preview({ check, base }: { check: BuyCheck; base: string }) {
  const { t } = useTranslation();
  const preview = check.status === 'ready' ? check.preview : undefined;
  const formatVolume = useAssetFormatter(base);
  const formatPrice = usePriceFormatter('USD');
  const format = useAssetFormatter('USD', { decimals: DECIMALS });
  // Without a preview the values are undefined and the fallback is shown, so the three rows stay
  // in place while the amount is typed.
  const rows = [
    [t('PROPS.BUY.YOU_GET'), preview && `≈ ${formatVolume(preview.volume)}`],
    [t('PROPS.BUY.PRICE'), preview && formatPrice(preview.price)],
    [t('PROPS.BUY.FEE'), preview && format(preview.fee)],
  ] as const;
  return (
    <Layout>
      {rows.map(([label, value]) => (
        <TableRow.Fact key={label} label={label} value={value ?? DEFAULT_FALLBACK} />
      ))}
    </Layout>
  );
}

interface OrderFormProps {
  account: PropAccount;
  pair: ExternalPair;
  asks: readonly PropBookLevel[];
  /**
   * In per cent of the order's value: 0.04 stands for 0.04%, not for 4%.
   */
  fee: string;
  base: string;
  name: string;
}

function OrderForm({ account, pair, asks, fee, base, name }: OrderFormProps) {
  const { t } = useTranslation();
  const isDense = useIsDense();
  const gap = isDense ? 3 : 4;
  const navigation = useRootNavigation();
  const input = useAmountInput();
  const typed = useAmount(input);
  const [leverage, setLeverage] = useState(1);
  const shake = useShake();
  const format = useAssetFormatter('USD', { decimals: DECIMALS });
  const formatBalance = useAssetFormatter('USD', { decimals: DECIMALS, isOwn: true });
  const formatVolume = useAssetFormatter(base);
  const formatShare = usePercentFormatter({ decimals: 'none' });
  /** For an order that tells nothing but that it has been filled. */
  const expected = useRef<string>(undefined);
  const buying = useBuyOrder({
    // The default is used only when the result has no volume. It then names the volume that was
    // previewed when the order was submitted, whatever the book has done since.
    onBought({ volume = expected.current }) {
      navigation.goBack();
      const text = toastText('PROPS.BUY.DONE', { volume: formatVolume(volume) });
      ToastService.show({ text, tone: 'positive' });
    },
  });
  useLeaveGuard(buying);
  const { state, reset } = buying;
  // What was refused was another amount.
  useEffect(() => input.subscribe(reset), [input, reset]);

  // Made anew on each render, so a change in the book, the margin or the leverage is checked
  // without another key press.
  const draft: BuyDraft = {
    typed,
    leverage,
    asks,
    lot: pair.min_lot,
    available: account.available_margin,
    fee,
  };
  const check = checkBuy(draft);
  const reason = useReason(check);
  // What is free, less room for the fee, which is charged on the leveraged value. With 1000 free,
  // 5× and a fee of 0.04 this is 1000 / 1.002, rounded down to 998.00.
  const most = mostAffordable(draft);
  // A refusal for lack of margin names the amount that is affordable now. Other refusals that
  // `parsePropsError` recognises get the general text for a refusal, and the rest the common
  // error.
  const refusal = state.status === 'failed' ? parsePropsError(state.error) : undefined;
  const failure = isInsufficientInitialMarginError(refusal)
    ? t('PROPS.BUY.NO_MARGIN', { limit: formatBalance(most) })
    : t(refusal ? 'PROPS.REFUSED' : 'COMMON.ERROR');

  async function buy() {
    // Has to be set before the order is sent, since `onBought` may need it as soon as the answer
    // is there.
    if (check.status === 'ready') expected.current = check.preview.volume;
    // `toFixed` sends the amount in plain notation. An empty text would make `Decimal` throw, but
    // the button is enabled only for a `ready` check, which needs an amount above zero. Each call
    // makes its own order id.
    const outcome = await buying.submit({
      account_id: account.account_id,
      pair: pair.name,
      amount: new Decimal(typed).toFixed(),
      leverage,
      client_order_id: randomUUID(),
    });
    if (outcome?.status === 'failed') shake.runFailAnimation();
  }

  // Takes the place of the whole form, so that an order which may have gone through isn't placed
  // again from here. Checking again resumes the same submission. The history replaces this panel,
  // so going back doesn't return to it. The return has to stay below the hooks, which must run on
  // every render.
  if (state.status === 'unknown') {
    return (
      <UnknownOutcome
        onCheckAgain={() => void buying.resume()}
        onOpenHistory={() => navigation.replace('PropTrades', { accountId: account.account_id })}
        wasAccepted={state.wasAccepted}
      />
    );
  }
  // The lower of the two limits holds, and a pair without its own takes the account's. A pair with
  // 20 on an account with 5 offers 1× to 5×.
  const maxLeverage = Math.min(pair.max_leverage ?? account.max_leverage, account.max_leverage);
  const leverages = Array.from({ length: maxLeverage }, (_, at) => String(at + 1));
  // The shares are taken of what is affordable, not of the whole margin. If that is 998.00, the
  // chips set 988.02, 499.00, 249.50 and 99.80. Rounding down keeps a chip from exceeding its
  // share.
  const quickAmounts = [MAX_SHARE, ...QUICK_SHARES].map((share) => ({
    label: share === MAX_SHARE ? t('COMMON.MAX') : formatShare(share),
    value: Decimal.mul(most, share).toFixed(DECIMALS, Decimal.ROUND_DOWN),
  }));
  return (
    <Animated.View style={[{ flex: 1 }, shake.style]}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={GROWING}>
        <Layout gap={gap} spacingBottom={isDense ? 3 : 0} spacingHorizontal={5} style={GROWING}>
          <Layout align="center" gap={2} justify="center" style={GROWING}>
            <HeroAmount
              hasCaret
              isEmpty={typed === ''}
              parts={toHeroParts(typed, format)}
              testID="PropBuyAmount"
            />
            <Text
              aria-live="polite"
              textAlign="center"
              tone={reason ? 'negative' : 'neutral'}
              type="body2"
            >
              {reason ??
                t('PROPS.BUY.AVAILABLE', { amount: formatBalance(account.available_margin) })}
            </Text>
          </Layout>
          <SegmentedControl
            accessibilityLabel={t('PROPS.BUY.LEVERAGE')}
            emphasis="high"
            items={leverages.map((id) => ({ id, label: `${id}×` }))}
            onChange={(id) => {
              // The control works with string ids, while the calculations need a number.
              setLeverage(Number(id));
              // The subscription to the input clears a failure only when the amount changes, so a
              // change of leverage has to do it here.
              reset();
            }}
            value={String(leverage)}
          />
          <Preview base={base} check={check} />
        </Layout>
      </ScrollView>
      <Layout gap={gap}>
        <QuickAmountChips onPress={input.set} options={quickAmounts} />
        <AmountKeypad
          input={input}
          maxDecimals={DECIMALS}
          onRefused={shake.runFailAnimation}
          variant="numeric"
        />
      </Layout>
      <Actions>
        <ErrorNotice text={state.status === 'failed' ? failure : undefined} />
        <MainAction
          disabled={check.status !== 'ready'}
          loading={buying.isBusy}
          onPress={() => void buy()}
          testID="ConfirmPropBuy"
          text={t('PROPS.BUY.CONFIRM', { asset: name })}
        />
      </Actions>
    </Animated.View>
  );
}

/** How much to buy, and with how much leverage. */
export function PropBuyPanel() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // The book is kept out of `queries`, so the form doesn't wait for it; without asks, `checkBuy`
  // answers a typed amount with `no_price`.
  const { base, name, book, ...queries } = usePropsMarket(useRouteParams<'PropBuyPanel'>());
  // While money is moving the bar gets no way to close, in line with the leave guard in the form.
  const onClose = useIsMoneyMoving() ? undefined : navigation.goBack;
  return (
    <Screen
      header={<Screen.NavBar onClose={onClose} title={t('PROPS.BUY.TITLE', { asset: name })} />}
      testID="PropBuyPanel"
    >
      <QueryState name="PropBuyPanel" query={combineQueries(queries)} size="screen">
        {({ account, pair, fees }) =>
          account && pair ? (
            <OrderForm
              account={account}
              asks={book.asks}
              base={base}
              fee={fees.taker_fee}
              name={name}
              pair={pair}
            />
          ) : (
            <StateMessage body={t('PROPS.BUY.CLOSED')} size="screen" />
          )
        }
      </QueryState>
    </Screen>
  );
}
