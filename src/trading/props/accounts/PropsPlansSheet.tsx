/*
 * Offers the available plans, shows the limits of the chosen one and buys it. The outer sheet
 * loads the plans and hands them to the choice below it, which joins three sources: the selected
 * plan, the dollar balance with what part of it is free, and the state of the purchase. From these
 * it decides between the form, a note that money is held, an error with or without a way to get
 * more dollars, and the view for an unknown outcome. A finished purchase makes the new account the
 * chosen one before the sheet closes.
 */
import {
  Actions,
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  ErrorNotice,
  Layout,
  ListItem,
  MainAction,
  OtherAction,
  QueryState,
  TableRow,
  Text,
  ToastService,
  UnknownOutcome,
} from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, usePriceFormatter } from '@frontend/formatting-core';
import { useLeaveGuard } from '@frontend/hooks';
import { getApiErrorCode } from '@frontend/monorepo-api-legacy';
import { failureText } from '@frontend/monorepo-intl-legacy';
import { usePurchaseChallenge } from '@frontend/props-trading';
import { type PropPlan, useListAscendoPlans } from '@frontend/zweb-internal-handlers';
import { randomUUID } from 'expo-crypto';
import { useState } from 'react';
import { useCloseThen, useRootNavigation } from '../../../base/navigation';
import { useSendable } from '../../../markets/balances';
import { usePortfolioAssetDetail } from '../../../markets/markets';
import { asCurrency, SecuresLoansNote, useMoreDollars } from '../../trade';

import { chosenPropAccount } from './chosenAccount';
import { t as toastText, useTranslation } from './plansTexts';

interface PlanRowProps {
  plan: PropPlan;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * Selection belongs to the parent: the row reports a press and draws the mark it is given.
 */
function PlanRow({ plan, isChosen, onPress }: PlanRowProps) {
  const { t } = useTranslation();
  const format = useAssetFormatter('USD', { decimals: 0 });
  const formatPrice = usePriceFormatter('USD');
  return (
    <ListItem onPress={onPress} selected={isChosen} verticalPaddingSize="md">
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel>{plan.name}</ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel>
          {t('PROPS.PLANS.BALANCE', { balance: format(plan.balance) })}
        </ListItem.SecondaryLabel>
      </ListItem.Left>
      <ListItem.Right>
        <ListItem.RightPrimaryLabel>{formatPrice(plan.price)}</ListItem.RightPrimaryLabel>
      </ListItem.Right>
    </ListItem>
  );
}

/**
 * Losses get their minus before formatting, so max_loss and max_daily_loss must come without a
 * sign: "500" is formatted as "-500". The target's plus is put in front of the finished text
 * instead.
 */
function Rules({ plan }: { plan: PropPlan }) {
  const { t } = useTranslation();
  const format = useAssetFormatter('USD', { decimals: 0 });
  const leverage = t('PROPS.PLANS.UP_TO', { leverage: plan.max_leverage });
  return (
    <Layout>
      <TableRow.Fact label={t('PROPS.BAR.TARGET')} value={`+${format(plan.profit_target)}`} />
      <TableRow.Fact label={t('PROPS.BAR.MAX_LOSS')} value={format(`-${plan.max_loss}`)} />
      <TableRow.Fact
        label={t('PROPS.PLANS.DAILY_LOSS')}
        value={format(`-${plan.max_daily_loss}`)}
      />
      <TableRow.Fact label={t('PROPS.PLANS.LEVERAGE')} value={leverage} />
    </Layout>
  );
}

const DOLLAR = asCurrency('USD');

/**
 * Renders nothing when the hook offers no way to get more. Otherwise a press closes this sheet
 * first and then runs the offered action.
 */
function MoreDollars() {
  const closeThen = useCloseThen();
  const more = useMoreDollars();
  return more && <OtherAction onPress={() => closeThen(more.onPress)} text={more.text} />;
}

function PlanChoice({ plans }: { plans: readonly PropPlan[] }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const closeThen = useCloseThen();
  // The middle plan is chosen at first: index 1 of three, index 2 of four. An empty list gives
  // undefined. As initial state this is read once, so plans that are loaded again do not move the
  // customer's choice.
  const [chosenId, choose] = useState(plans[Math.floor(plans.length / 2)]?.plan_id);
  // If the chosen id is not in the list, there is no plan, and both the rules and the pay button
  // are left out.
  const plan = plans.find(({ plan_id }) => plan_id === chosenId);
  const format = useAssetFormatter('USD', { decimals: 2 });
  const { data: dollars } = usePortfolioAssetDetail({
    asset: DOLLAR.asset,
    assetClass: 'currency',
  });
  // The tradable amount is preferred and the cash balance is used when it is missing. Until either
  // is known the balance stays undefined, which the next call receives as false in its last
  // argument.
  const balance = dollars?.avail_trade ?? dollars?.cash_balance;
  const { available, keeper } = useSendable(DOLLAR.asset, balance ?? '0', balance !== undefined);
  // Without a plan this is NaN, and so is Number(balance) before the balance is known. Every
  // comparison with NaN is false, so neither isEnough nor isHeld can hold then.
  const price = Number(plan?.price);
  // Who has too little anyway needs more, and not to wait.
  const isEnough = price <= Number(balance);
  // Held means that the balance covers the price but the free part does not. With a price of 100,
  // a balance of 200 and 60 free, the button is blocked and the note is shown. With a balance of
  // 80 it is not held, because waiting would not help.
  const isHeld = keeper !== undefined && Number(available) < price && isEnough;
  // A result without an account_id stores null, which also clears an earlier choice.
  const purchase = usePurchaseChallenge(({ account_id }) => {
    chosenPropAccount.set(account_id ?? null);
    navigation.goBack();
    ToastService.show({ text: toastText('PROPS.PLANS.DONE'), tone: 'positive' });
  });
  useLeaveGuard(purchase);
  const { state, isBusy } = purchase;

  // The whole choice gives way to this view, so no second purchase can be started from here while
  // the first one is unresolved.
  if (state.status === 'unknown') {
    return (
      <UnknownOutcome
        onCheckAgain={() => void purchase.resume()}
        onOpenHistory={() => closeThen(() => navigation.navigate('TransactionsHistory'))}
        wasAccepted={state.wasAccepted}
      />
    );
  }
  // What holds the money may be known only after it was refused, and more would be on hold too.
  const hasFailed = state.status === 'failed' && !isHeld;
  // More dollars are offered only if three things agree: the purchase failed, the known balance
  // does not cover the price, and the server gave insufficient funds as the reason. Any other
  // failure gets the general text as its fallback.
  const lacksMoney =
    hasFailed && !isEnough && getApiErrorCode(state.error) === 'Insufficient funds';
  const failure = t(lacksMoney ? 'PROPS.PLANS.NO_MONEY' : 'COMMON.ERROR');
  return (
    <>
      <Layout gap={4} spacingHorizontal={BOTTOM_SHEET_SPACING}>
        <Layout accessibilityRole="radiogroup">
          {plans.map((each) => (
            <PlanRow
              isChosen={each === plan}
              key={each.plan_id}
              onPress={() => {
                // The choice is local until the pay button is pressed. Only then are the plan's id
                // and a new purchase id sent together.
                choose(each.plan_id);
                // What was refused was another plan's price.
                if (state.status === 'failed') purchase.reset();
              }}
              plan={each}
            />
          ))}
        </Layout>
        {plan && <Rules plan={plan} />}
        <Text tone="neutral" type="body3">
          {t('PROPS.PLANS.BODY')}
        </Text>
      </Layout>
      <Actions>
        <ErrorNotice text={hasFailed ? failureText(state.error, failure) : undefined} />
        {isHeld && <SecuresLoansNote asset={DOLLAR} free={available} isRefused keeper={keeper} />}
        {plan && (
          <MainAction
            disabled={isHeld}
            loading={isBusy}
            onPress={() =>
              void purchase.submit({ plan_id: plan.plan_id, purchase_id: randomUUID() })
            }
            testID="PayForChallenge"
            text={t('PROPS.PLANS.PAY', { price: format(plan.price) })}
          />
        )}
        {lacksMoney && <MoreDollars />}
      </Actions>
    </>
  );
}

/** Chooses a challenge, and pays for it. */
export function PropsPlansSheet() {
  // The choice is rendered from the query's result, so its initial state is computed from plans
  // that are already loaded.
  const { t } = useTranslation();
  const query = useListAscendoPlans();
  return (
    <BottomSheet isScreensPanel scrollable title={t('PROPS.PLANS.TITLE')}>
      <Layout testID="PropsPlansSheet">
        <QueryState name="PropsPlansSheet" query={query}>
          {(plans) => <PlanChoice plans={plans} />}
        </QueryState>
      </Layout>
    </BottomSheet>
  );
}
