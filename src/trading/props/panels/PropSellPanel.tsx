/*
 * Sells a chosen share of one holding against the bids of the book. `PropSellPanel` loads the
 * market and the account's positions and picks the holding for the symbol in the route. `SaleForm`
 * has `planSale` work out the sale on each render, shows its preview or the reason against it, and
 * sends the planned amount together with the positions behind the holding. A sale that succeeds
 * closes the sheet, one that fails leaves it open with a notice, and an unknown outcome replaces
 * the form.
 */
import { useShake } from '@frontend/amount-input';
import {
  Actions,
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  combineQueries,
  ErrorNotice,
  InfoSheet,
  Layout,
  MainAction,
  QueryState,
  SegmentedControl,
  TableRow,
  ToastService,
  UnknownOutcome,
} from '@frontend/design-system-ui-kit-mobile';
import { DEFAULT_FALLBACK, useAssetFormatter, usePriceFormatter } from '@frontend/formatting-core';
import { useAsyncMutex, useLatestDefinedValue, useLeaveGuard } from '@frontend/hooks';
import {
  invalidatePropsBalances$,
  type PropBookLevel,
  type PropHolding,
  SELL_FAILURES,
  toHoldings,
  UnknownCloseOutcomeError,
  useGetPropPositionsOverview,
  useSellOrder,
} from '@frontend/props-trading';
import type { ExternalPair } from '@frontend/zweb-internal-handlers';
import { useState } from 'react';
import Animated from 'react-native-reanimated';
import { useCloseThen, useRootNavigation, useRouteParams } from '../../../base/navigation';
import { changeTrend } from '../../../markets/markets';

import { planSale, SALE_SHARES, type SalePlan, type SaleShare } from './salePlan';
import { t as toastText, useTranslation } from './texts';
import { usePropsMarket } from './usePropsMarket';

/**
 * The keys are the plan statuses other than `ready`, so a new status in `SalePlan` needs a text
 * here.
 */
const REASONS = {
  below_lot: 'PROPS.SELL.BELOW_LOT',
  no_price: 'PROPS.SELL.NO_PRICE',
  too_much: 'PROPS.SELL.TOO_MUCH',
} as const;

const FAILURES = Object.keys(SELL_FAILURES) as (keyof typeof SELL_FAILURES)[];

/** The backend's own words are in English. */
function toFailureKey({ message }: Error) {
  // Only an exact match with a known message gets its own text; any other wording falls back to
  // the general refusal.
  const failure = FAILURES.find((name) => SELL_FAILURES[name] === message);
  return failure ? (`PROPS.SELL.FAILURE.${failure}` as const) : 'PROPS.REFUSED';
}

/**
 * Without a ready plan the formatters are given undefined. The released amount is checked
 * separately, because its ≈ would otherwise stand in front of an empty value.
 */
function Preview({ plan }: { plan: SalePlan }) {
  const { t } = useTranslation();
  const preview = plan.status === 'ready' ? plan.preview : undefined;
  const formatPrice = usePriceFormatter('USD');
  const format = useAssetFormatter('USD', { decimals: 2 });
  const formatChange = useAssetFormatter('USD', { decimals: 2, sign: 'exceptZero' });
  return (
    <Layout>
      <TableRow.Fact label={t('PROPS.SELL.PRICE')} value={formatPrice(preview?.price)} />
      <TableRow>
        <TableRow.LeftCell>
          <TableRow.LeftLabel>{t('PROPS.SELL.PNL')}</TableRow.LeftLabel>
        </TableRow.LeftCell>
        <TableRow.RightCell>
          <TableRow.PrimaryText tone={preview && changeTrend(preview.pnl)}>
            {formatChange(preview?.pnl)}
          </TableRow.PrimaryText>
        </TableRow.RightCell>
      </TableRow>
      <TableRow.Fact label={t('PROPS.BUY.FEE')} value={format(preview?.fee)} />
      <TableRow.Fact
        label={t('PROPS.SELL.RELEASED')}
        value={preview ? `≈ ${format(preview.released)}` : DEFAULT_FALLBACK}
      />
    </Layout>
  );
}

interface SaleFormProps {
  accountId: string;
  holding: PropHolding;
  /**
   * May hold nothing but a name when the market is no longer listed; the plan is then made without
   * a lot size.
   */
  pair: ExternalPair;
  bids: readonly PropBookLevel[];
  fee: string;
  base: string;
}

function SaleForm({ accountId, holding, pair, bids, fee, base }: SaleFormProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const closeThen = useCloseThen();
  const [share, setShare] = useState<SaleShare>('1');
  const shake = useShake();
  const formatVolume = useAssetFormatter(base);
  const { withMutex, isExecuting } = useAsyncMutex();
  const selling = useSellOrder(pair.name);
  // `isExecuting` covers the whole run of `sell`, and also locks the choice of share and keeps the
  // button loading.
  useLeaveGuard({ isBusy: isExecuting });
  const plan = planSale({ holding, share, bids, lot: pair.min_lot, fee });

  const sell = () =>
    withMutex(async () => {
      // Narrows the plan to one with a preview, and stops a press that comes when there is nothing
      // to sell.
      if (plan.status !== 'ready') return;
      // Belongs to the render in which the button was pressed, so the toast names the volume
      // planned then, even if the bids change during the wait.
      const { sellAmountUsd, volume } = plan.preview;
      const { positions, leverage } = holding;
      try {
        // The error is dropped in the `catch` because the mutation keeps it as `selling.error`,
        // which the render below turns into a notice or the screen for an unknown outcome.
        await selling.mutateAsync({ accountId, sellAmountUsd, positions, bids, pair, leverage });
      } catch {
        // Some of the positions may be closed.
        invalidatePropsBalances$.next();
        shake.runFailAnimation();
        return;
      }
      // Reached only after success; a failure has returned above, so its notice stays in view.
      navigation.goBack();
      const text = toastText('PROPS.SELL.DONE', { volume: formatVolume(volume) });
      ToastService.show({ text, tone: 'positive' });
    });

  // Offers the history instead of another try, since the positions may already be closed and the
  // form would sell again.
  if (selling.error instanceof UnknownCloseOutcomeError) {
    return (
      <UnknownOutcome
        onOpenHistory={() => closeThen(() => navigation.navigate('PropTrades', { accountId }))}
      />
    );
  }
  const volume = plan.status === 'ready' ? formatVolume(plan.preview.volume) : '';
  // Shown only while the plan is ready; otherwise the notice gives the plan's own reason, which is
  // what blocks the button.
  const failure = selling.error ? t(toFailureKey(selling.error)) : undefined;
  return (
    <Animated.View style={shake.style}>
      <Layout gap={4} spacingHorizontal={BOTTOM_SHEET_SPACING}>
        <SegmentedControl
          accessibilityLabel={t('PROPS.SELL.SHARE')}
          disabled={isExecuting}
          emphasis="high"
          items={SALE_SHARES.map((id) => ({ id, label: t(`PROPS.SELL.SHARE.${id}`) }))}
          onChange={(next) => {
            setShare(next);
            // The failure belonged to the share chosen before.
            selling.reset();
          }}
          value={share}
        />
        <Preview plan={plan} />
      </Layout>
      <Actions>
        <ErrorNotice text={plan.status === 'ready' ? failure : t(REASONS[plan.status])} />
        <MainAction
          disabled={plan.status !== 'ready'}
          loading={isExecuting}
          onPress={() => void sell()}
          testID="ConfirmPropSell"
          text={t('PROPS.SELL.CONFIRM', { volume })}
        />
      </Actions>
    </Animated.View>
  );
}

/** Closes a holding, or a part of it, at the prices that the book offers. */
export function PropSellPanel() {
  const { t } = useTranslation();
  const params = useRouteParams<'PropSellPanel'>();
  const { accountId, symbol } = params;
  const { base, name, book, pair, fees } = usePropsMarket(params);
  const positions = useGetPropPositionsOverview({ accountId });
  // Once it is sold, the holding is gone while the sheet still slides away.
  const holding = useLatestDefinedValue(
    toHoldings(positions.data ?? []).find((each) => each.pair === symbol),
  );
  // Waits for the positions, so the message doesn't flash up while they load. Since the last
  // holding is remembered, this shows only if none was found since the sheet opened.
  if (positions.data && !holding) {
    return <InfoSheet body={t('PROPS.SELL.GONE.BODY')} title={t('PROPS.SELL.GONE.TITLE')} />;
  }
  return (
    <BottomSheet isScreensPanel scrollable title={t('PROPS.SELL.TITLE', { asset: name })}>
      <Layout testID="PropSellPanel">
        <QueryState name="PropSellPanel" query={combineQueries({ pair, fees, positions })}>
          {(data) =>
            holding && (
              <SaleForm
                accountId={accountId}
                base={base}
                bids={book.bids}
                fee={data.fees.taker_fee}
                holding={holding}
                // What is held can be sold whole, also where its market is no longer listed.
                pair={data.pair ?? { name: symbol }}
              />
            )
          }
        </QueryState>
      </Layout>
    </BottomSheet>
  );
}
