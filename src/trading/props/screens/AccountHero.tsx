/*
 * Shows how a prop account stands: its value, a chart, the way to target or floor, what may still
 * be lost, and a payout if there is one. AccountHero takes the account and its holdings from the
 * context, values them at live prices and hands the same result to each section that needs it.
 * Only the chart fetches something more, the history of the equity. Figures that don't depend on
 * live prices, such as the available margin, come straight from the account.
 */
import { useFlow, useTap } from '@frontend/app-core';
import { useAppDimensions } from '@frontend/design-system-core';
import { Cash } from '@frontend/design-system-icons';
import {
  Card,
  Layout,
  ListItem,
  Skeleton,
  TableRow,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, usePercentFormatter } from '@frontend/formatting-core';
import {
  type PropAccountValue,
  propsLivePerformanceOf$,
  valueAccount,
} from '@frontend/props-trading';
import { type PropAccount, useGetAscendoAccount } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { StyleSheet } from 'react-native';
import { useRootNavigation } from '../../../base/navigation';
import { HeroFigure } from '../../../components/HeroFigure';
import { changeTrend } from '../../../markets/markets';

import { usePropsAccount } from '../accounts/PropsAccountContext';
import { CHART_HEIGHT } from '../chart/chartCoords';
import { PropPerformanceChart } from '../chart/PropPerformanceChart';
import { PropChallengePnlBar } from '../PnlBar/PropChallengePnlBar';
import { useTranslation } from '../texts';

interface HeroProps {
  account: PropAccount;
  value: PropAccountValue;
}

function Figures({ account, value: { equity, pnl } }: HeroProps) {
  const { t } = useTranslation();
  const format = useAssetFormatter('USD', { decimals: 2, isOwn: true });
  // The sign is shown for gains and losses but left out at zero.
  const formatChange = useAssetFormatter('USD', { decimals: 2, sign: 'exceptZero', isOwn: true });
  // Receives a fraction of the starting balance and not a percentage: a profit of 500 on 10,000
  // comes in as 0.05.
  const formatPercent = usePercentFormatter({ sign: 'exceptZero', decimals: 'long' });
  return (
    <Layout gap={1} spacingHorizontal={5}>
      <Text tone="neutral" type="body2">
        {t('PROPS.FACTS.VALUE')}
      </Text>
      <HeroFigure format={format} testID="PropEquity" type="heading1" value={equity} />
      <Text tone="neutral" type="body2">
        <Text testID="PropPnl" tone={changeTrend(pnl)} type="label2">
          {`${formatChange(pnl)} (${formatPercent(Decimal.div(pnl, account.starting_balance))})`}
        </Text>{' '}
        {t('PROPS.FACTS.SINCE_START')}
      </Text>
    </Layout>
  );
}

/** The account's value since it began, up to this moment. Its absence says nothing of the account. */
function PerformanceChart({ account, value: { equity, pnl } }: HeroProps) {
  const { width } = useAppDimensions();
  const { data, isError } = useGetAscendoAccount({
    params: { query: { account_id: account.account_id } },
  });
  // A failed refetch keeps the chart that is already there; only a failure with nothing to draw
  // removes it. This has to come before the next check, or an error would leave the skeleton
  // standing for good.
  if (isError && !data) return null;
  if (!data) return <Skeleton style={styles.chart} />;
  // The last recorded point gives way to the live equity below, so that the line ends at the
  // figure shown above it: [a, b, c] becomes [a, b, equity]. An empty history leaves that one
  // point.
  const points = data.equity_history.map(({ value }) => ({ value: Number(value) }));
  // No change counts as positive here; only a real loss changes the tone.
  return (
    <PropPerformanceChart
      points={[...points.slice(0, -1), { value: Number(equity) }]}
      tone={changeTrend(pnl) === 'negative' ? 'negative' : 'positive'}
      width={width}
    />
  );
}

function Progress({ account, value: { pnl } }: HeroProps) {
  const { t } = useTranslation();
  const format = useAssetFormatter('USD', { decimals: 0 });
  const formatPnl = useAssetFormatter('USD', { decimals: 0, sign: 'exceptZero', isOwn: true });
  const { max_loss: maxLoss, profit_target: target } = account;
  // max_loss is a positive amount, so the minus is put before it: 600 is shown as a floor of −600.
  const floor = format(`-${maxLoss}`);
  // Stays empty for an account without a target, which selects the label for funded accounts and
  // drops the caption on the right. The plus is added by hand because this formatter shows none.
  const goal = target && `+${format(target)}`;
  return (
    <Layout gap={2} spacingHorizontal={5}>
      <PropChallengePnlBar
        accessibilityLabel={
          goal
            ? t('PROPS.BAR.LABEL', { pnl: formatPnl(pnl), maxLoss: floor, target: goal })
            : t('PROPS.BAR.LABEL_FUNDED', { pnl: formatPnl(pnl), maxLoss: floor })
        }
        current={Number(pnl)}
        maxLoss={Number(maxLoss)}
        // Without a target, the right side is as long as the left one.
        profitTarget={Number(target ?? maxLoss)}
        testID="PropPnlBar"
      />
      <Layout aria-hidden horizontal justify="between">
        <Text tone="neutral" type="body3">
          {t('PROPS.BAR.MAX_LOSS')} {floor}
        </Text>
        {goal && (
          <Text tone="neutral" type="body3">
            {t('PROPS.BAR.TARGET')} {goal}
          </Text>
        )}
      </Layout>
    </Layout>
  );
}

function Facts({ account, value }: HeroProps) {
  const { t } = useTranslation();
  const format = useAssetFormatter('USD', { decimals: 2, isOwn: true });
  // The nearer of the two limits counts: with 500 left for today but 200 left in all, only 200 can
  // still be lost.
  return (
    <Layout spacingHorizontal={5}>
      <TableRow.Fact
        label={t('PROPS.FACTS.DAILY_LOSS')}
        value={format(Decimal.min(value.dailyLossLeft, value.lossLeft).toFixed(2))}
      />
      <TableRow.Fact label={t('PROPS.FACTS.AVAILABLE')} value={format(account.available_margin)} />
    </Layout>
  );
}

/** Leads to the profit that can be paid out, while there is some. */
function Payout({ account }: Pick<HeroProps, 'account'>) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const format = useAssetFormatter('USD', { decimals: 2, isOwn: true });
  // Comes after the hooks, which have to run in the same order whether or not there is a payout.
  if (!account.payout) return null;
  return (
    <Layout spacingHorizontal={5}>
      <Card paddingSize="none">
        <ListItem
          icon={<ListItem.CircleIcon icon={Cash} tone="brand" />}
          onPress={() => navigation.navigate('PropPayoutSheet', { accountId: account.account_id })}
          showNavigationHint
          spacingHorizontal={4}
          testID="PropPayout"
        >
          <ListItem.Left>
            <ListItem.LeftPrimaryLabel>{t('PROPS.PAYOUT.OPEN')}</ListItem.LeftPrimaryLabel>
            <ListItem.SecondaryLabel>
              {t('PROPS.PAYOUT.YOURS', { amount: format(account.payout.amount) })}
            </ListItem.SecondaryLabel>
          </ListItem.Left>
        </ListItem>
      </Card>
    </Layout>
  );
}

/** How the account stands at live prices. */
export function AccountHero() {
  const { account, holdings } = usePropsAccount();
  // valueAccount asks for the price of a pair through the callback, so the live prices are read
  // inside the flow. A new account or new holdings build the flow again; without them in the list
  // it would go on valuing the old ones.
  const value = useTap(
    useFlow(
      () => valueAccount(account, holdings, (pair) => propsLivePerformanceOf$(pair).get().price),
      [account, holdings],
    ),
  );
  const hero = { account, value };
  return (
    <Layout gap={5} spacingTop={3}>
      <Figures {...hero} />
      <PerformanceChart {...hero} />
      <Progress {...hero} />
      <Facts {...hero} />
      <Payout account={account} />
    </Layout>
  );
}

/**
 * The skeleton is as high as the chart, so that the sections below don't jump when the history
 * arrives.
 */
const styles = StyleSheet.create({ chart: { height: CHART_HEIGHT } });
