/*
 * Builds the rows that the success sheets offer as next steps. Hooks gather texts, routes and
 * conditions, and `useLeavingAction` joins a row to what it opens, closing the sheet first. A step
 * that doesn't apply comes out as undefined, and `listActions` drops it, so a sheet can name its
 * steps in order without checking each one. The receipt and the portfolio have their own ways of
 * leaving the sheet.
 */
import type { RecurringInterval } from '@frontend/cts-core';
import type { Translate } from '@frontend/monorepo-intl-legacy';
import { paysAmount } from '@frontend/rewards-core';
import { useReferralRewardText } from '@frontend/rewards-mobile';
import {
  openRoute,
  useCloseThen,
  useOptionalRoute,
  useRootNavigation,
} from '../../../base/navigation';
import {
  type RecurringOrderInput,
  useMakeRecurringOrder,
} from '../success/ProductsUpSell/useMakeRecurringOrder';
import { useShowTradeAssistant } from '../success/successOffers/useShowTradeAssistant';
import type { TradeSuccessParams } from '../success/TradeSuccessParams';
import { getAssistantEntries } from '../tradeAssistant/entries';
import { type SuccessSheetAction, SuccessSheetActionDescription } from './pieces';
import { Trans, useTranslation } from './texts';
import { useReceiptHelper } from './useReceiptHelper';

/**
 * Carried by the rows of the builder below. The other steps made here have no `id`.
 */
export const VIEW_DETAILS_ACTION_ID = 'view-transaction-details';

export type MaybeAction = SuccessSheetAction | undefined;

/** The steps that apply, in the order given. */
export const listActions = (...actions: MaybeAction[]) =>
  actions.filter((action) => action !== undefined);

/** Makes a step that closes the sheet and then opens something; none where nothing can be opened. */
export function useLeavingAction() {
  // The hook is called once, and the function it returns is a plain one. It may be called after an
  // early return, as the details builder does.
  const closeThen = useCloseThen();
  // `onPress` is set after the spread, so it replaces one that the row brings along.
  return <Row extends SuccessSheetAction>(row: Row, open: (() => void) | undefined) =>
    open && { ...row, onPress: () => closeThen(open) };
}

interface Transaction {
  refId?: string;
  assetClass?: string;
}

interface ActionTexts {
  title?: string;
  description?: string;
}

/**
 * Runs its hooks at once and returns a plain function, which may be called under a condition or
 * several times with different texts. A text that isn't given falls back to the shared one.
 */
export function useViewTransactionDetailsActionBuilder({ refId, assetClass }: Transaction) {
  const { t } = useTranslation();
  const leaving = useLeavingAction();
  const navigation = useRootNavigation();
  const { navigateToReceipt } = useReceiptHelper();

  return ({ title, description }: ActionTexts = {}) => {
    // Without a reference there is nothing to look up, so there is no step.
    if (!refId) return undefined;
    const row = {
      id: VIEW_DETAILS_ACTION_ID,
      iconKey: 'BackHistory',
      title: title ?? t('SUCCESS.SHEET.SHARED.ACTION.VIEW_TRANSACTION_DETAILS.TITLE'),
      description:
        description ?? t('SUCCESS.SHEET.SHARED.ACTION.VIEW_TRANSACTION_DETAILS.DESCRIPTION'),
    };
    // Equities open in the transaction history, at this transaction, after the sheet has closed.
    // Other classes, and a missing one, go to the receipt below.
    if (assetClass === 'equity')
      return leaving(row, () =>
        navigation.navigate('TransactionsHistory', { openTransactionRefId: refId }),
      );
    // Doesn't pass through `leaving`: the receipt helper is told to pop the stack instead.
    const onPress = () =>
      navigateToReceipt({ id: refId, refIdType: 'simple_order_quote_v2', popStack: true });
    return { ...row, onPress };
  };
}

/**
 * The one input serves twice, as the transaction for the builder and as the texts for the row.
 */
export const useViewTransactionDetailsAction = (input: Transaction & ActionTexts) =>
  useViewTransactionDetailsActionBuilder(input)(input);

export function useViewPortfolioAction(): SuccessSheetAction {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return {
    iconKey: 'Wallet',
    title: t('SUCCESS.SHEET.SHARED.ACTION.VIEW_PORTFOLIO.TITLE'),
    description: t('SUCCESS.SHEET.SHARED.ACTION.VIEW_PORTFOLIO.DESCRIPTION'),
    // Goes back to the tabs, which takes the sheet off the stack, so no separate close is needed.
    // This step needs no condition and is never undefined.
    onPress: () => navigation.popTo('HomeTabs', { screen: 'Portfolio' }),
  };
}

export function useSetUpRecurringBuyAction(order: RecurringOrderInput): MaybeAction {
  const { t } = useTranslation();
  const { canMakeItRecurring, makeItRecurring } = useMakeRecurringOrder(order);
  return useLeavingAction()(
    {
      iconKey: 'CalendarClock',
      title: t('SUCCESS.SHEET.BUY.ACTION.TWO.TITLE'),
      description: t('SUCCESS.SHEET.BUY.ACTION.TWO.DESCRIPTION'),
    },
    canMakeItRecurring ? makeItRecurring : undefined,
  );
}

export function useTradeAssistantAction(trade: TradeSuccessParams): MaybeAction {
  const { t } = useTranslation();
  // The fields of `amounts` are laid over those of the trade, and below the result is laid over
  // the trade again. Only the first assistant entry is used, and with no entries `open` is
  // undefined and the row falls away.
  const shown = useShowTradeAssistant({ ...trade, ...trade.amounts });
  return useLeavingAction()(
    {
      iconKey: 'Target',
      title: t('SUCCESS.SHEET.BUY.ACTION.ASSISTANT.TITLE'),
      description: t('SUCCESS.SHEET.BUY.ACTION.ASSISTANT.DESCRIPTION'),
    },
    getAssistantEntries({ ...trade, ...shown })[0]?.open,
  );
}

/** An edited order needs none: its details stand under the sheet. */
export function useViewOrderAction({ wasEdited }: TradeSuccessParams): MaybeAction {
  const { t } = useTranslation();
  return useLeavingAction()(
    {
      iconKey: 'CalendarClock',
      title: t('SUCCESS.SHEET.SCHEDULED.ACTION.VIEW_ORDER.TITLE'),
      description: t('SUCCESS.SHEET.SCHEDULED.ACTION.VIEW_ORDER.DESCRIPTION'),
    },
    wasEdited
      ? undefined
      : () => openRoute('ScheduledOrders', { orderType: 'all', openNewestAction: true }),
  );
}

export function useInviteFriendsAction(reward: TradeSuccessParams['reward']): MaybeAction {
  const { t } = useTranslation();
  const openReferrals = useOptionalRoute('Referrals');
  // A trade without a reward gives undefined for both, and the hook below still runs. The row
  // appears only if `paysAmount` accepts the reward and the referrals route can be opened.
  const { rewardPerUser, hasMultipleRewards } = reward?.referrerPlan ?? {};
  const perUserRewardAmount = useReferralRewardText(rewardPerUser, hasMultipleRewards);
  return useLeavingAction()(
    {
      iconKey: 'Gift',
      title: t('SUCCESS.SHEET.SHARED.ACTION.INVITE_FRIENDS.TITLE'),
      description: (
        <SuccessSheetActionDescription>
          <Trans
            components={{ Positive: <SuccessSheetActionDescription tone="positive" /> }}
            i18nKey="SUCCESS.SHEET.SHARED.ACTION.INVITE_FRIENDS.DESCRIPTION"
            values={{ perUserRewardAmount }}
          />
        </SuccessSheetActionDescription>
      ),
    },
    paysAmount(rewardPerUser) ? openReferrals : undefined,
  );
}

const INTERVAL_LABELS = {
  day: 'PTL.CONFIRM.HERO.RECURRING.FREQUENCY.DAY',
  week: 'PTL.CONFIRM.HERO.RECURRING.FREQUENCY.WEEK',
  two_weeks: 'PTL.CONFIRM.HERO.RECURRING.FREQUENCY.TWO_WEEKS',
  month: 'PTL.CONFIRM.HERO.RECURRING.FREQUENCY.MONTH',
} as const;

/**
 * "two_weeks" gives "Every two weeks". No interval, or one that isn't in the table at run time,
 * gives an empty string. `Object.hasOwn` also keeps out inherited names such as "toString".
 */
export const getRecurringIntervalLabel = (
  interval: RecurringInterval | undefined,
  t: Translate<(typeof INTERVAL_LABELS)[RecurringInterval]>,
): string =>
  interval && Object.hasOwn(INTERVAL_LABELS, interval) ? t(INTERVAL_LABELS[interval]) : '';
