/*
 * Shows a customer's stock lending: what the lent shares earned, what was paid, and the way to
 * stop. The main view first settles whether there is a stock account and whether lending is on,
 * and may hand the whole page to the account intro or the lending intro. Otherwise it draws its
 * own screen, which waits for the profile and then the account, and holds either the stocks on
 * loan or the paused notice. The rewards are a query of their own, asked for by the stocks on loan
 * and so not before lending is known to be enabled.
 */
import { Stocks } from '@frontend/design-system-mobile-illustrations';
import {
  Actions,
  Button,
  Container,
  Illustration,
  Layout,
  ListItem,
  OtherAction,
  type QueryLike,
  QueryState,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import { useAccountData } from '../../../base/appLoading';
import { useRootNavigation } from '../../../base/navigation';
import { AssetRow } from '../../../markets/markets';

import { EquitiesIntro } from '../intros/intros';
import { useLacksStockAccount } from '../useLacksStockAccount';
import { PendingStockPayoutListItem } from './payoutItems';
import { StockLendingIntro } from './StockLendingIntro';
import { useTranslation } from './texts';
import { useEquitiesRewards, useStockLendingEnrollment } from './useEquitiesRewards';

const ILLUSTRATION_WIDTH = 160;

/** To the cent, most daily rewards would show as nothing. */
const DAILY_DECIMALS = 4;

/**
 * Stands in for the loans when the status is neither enabled nor disabled. Its button leads to the
 * intro, so enrolling again passes the terms once more.
 */
export function LendingPaused() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <Layout align="center" gap={4} spacingVertical={10}>
      <Illustration source={Stocks} width={ILLUSTRATION_WIDTH} />
      <Text accessibilityRole="header" textAlign="center" type="heading3">
        {t('STOCK_LENDING.OVERVIEW.LENDING_PAUSED')}
      </Text>
      <Text textAlign="center" tone="neutral">
        {t('STOCK_LENDING.OVERVIEW.LENDING_PAUSED_BODY')}
      </Text>
      <Button
        onPress={() => navigation.navigate('StockLendingIntro')}
        size="md"
        text={t('STOCK_LENDING.OVERVIEW.RE_ENROLL_IN_STOCKS_LENDING')}
        tone="primary"
      />
    </Layout>
  );
}

/** What each lent share has earned since the last trading day. */
export function StocksOnLoan() {
  const { t } = useTranslation();
  const { equityRewards, equitiesOnLoan, isError, refetch } = useEquitiesRewards();
  // Two formats, for two sizes of amount: daily rewards get four decimals, so 0.0012 doesn't show
  // as nothing, while the total paid keeps the formatter's default.
  const format = useAssetFormatter('USD', { decimals: DAILY_DECIMALS, isOwn: true });
  const formatTotal = useAssetFormatter('USD', { isOwn: true });
  const rewards = Object.entries(equitiesOnLoan);
  // The leading 0 is needed: Decimal.sum fails without arguments, and with no loans there would be
  // none. Decimal keeps 0.1 + 0.2 at 0.3, and toFixed() without a count writes it out in full,
  // with neither rounding nor an exponent.
  const sum = Decimal.sum(0, ...rewards.map(([, reward]) => reward)).toFixed();
  // The query is put together by hand from the hook's fields, so that the children get the rewards
  // as loaded data. An empty set of loans is no error: the sum shows as zero and a text explains
  // the empty list.
  return (
    <QueryState
      name="Stocks on loan"
      query={{ data: equityRewards, isError, refetch }}
      size="screen"
    >
      {({ total_paid, next_payout_date }) => (
        <Layout gap={5} spacingVertical={3}>
          <Layout gap={1}>
            <Text adjustsFontSizeToFit numberOfLines={1} type="heroNumber">
              {format(sum)}
            </Text>
            <Text tone="neutral">{t('STOCK_LENDING.OVERVIEW.SINCE_YESTERDAY')}</Text>
          </Layout>
          <Container>
            {next_payout_date && <PendingStockPayoutListItem nextPayoutDate={next_payout_date} />}
            <PayoutsRow total={formatTotal(total_paid)} />
          </Container>
          <Container>
            <Text accessibilityRole="header" type="label1">
              {t(
                rewards.length > 0
                  ? 'STOCK_LENDING.OVERVIEW.ON_LOAN'
                  : 'STOCK_LENDING.ON_LOAN_EMPTY.TITLE',
              )}
            </Text>
            {rewards.length === 0 && (
              <Text tone="neutral" type="body2">
                {t('STOCK_LENDING.ON_LOAN_EMPTY.BODY')}
              </Text>
            )}
            {rewards.map(([asset, reward]) => (
              <AssetRow
                key={asset}
                asset={{ asset, asset_class: 'equity' }}
                right={
                  <ListItem.Right>
                    <ListItem.RightPrimaryLabel>{format(reward)}</ListItem.RightPrimaryLabel>
                  </ListItem.Right>
                }
              />
            ))}
          </Container>
        </Layout>
      )}
    </QueryState>
  );
}

function PayoutsRow({ total }: { total: string }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <ListItem onPress={() => navigation.navigate('StockLendingPayouts')} showNavigationHint>
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel>{t('STOCK_LENDING.OVERVIEW.PAYOUTS')}</ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel>{t('STOCK_LENDING.OVERVIEW.TOTAL')}</ListItem.SecondaryLabel>
      </ListItem.Left>
      <ListItem.Right>
        <ListItem.RightPrimaryLabel>{total}</ListItem.RightPrimaryLabel>
      </ListItem.Right>
    </ListItem>
  );
}

/**
 * The order of the checks matters: no account comes first, then disabled lending, then the screen
 * itself. All hooks stand above the early returns, since React needs them called in the same order
 * on every render.
 */
export function StockLendingOverviewView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const lacksAccount = useLacksStockAccount();
  const { stockLendingStatus, query } = useStockLendingEnrollment();
  // True for 'enabled' alone. It picks both the body and the footer, so "stop" isn't offered to
  // someone whose lending is paused.
  const isLending = stockLendingStatus === 'enabled';
  // The account isn't asked for before the profile tells whether there can be one.
  const profile = useAccountData('profile');
  // While the profile is missing, its own loading, error and retry are what the screen shows.
  // Passing the account query at that point would leave a failed profile without a way to try
  // again.
  const awaited: QueryLike<unknown> = profile.data ? query : profile;
  // A link leads here, whoever follows it.
  if (lacksAccount) return <EquitiesIntro />;
  // A loaded account without a status counts as disabled and gets the intro. The check on
  // query.data keeps an account still loading, or one that failed, from being taken for that: it
  // falls through to the QueryState below.
  if (query.data && (stockLendingStatus ?? 'disabled') === 'disabled') return <StockLendingIntro />;
  return (
    <Screen
      footer={
        isLending && (
          <Actions>
            <OtherAction
              onPress={() => navigation.navigate('StockLendingStopSheet')}
              size="lg"
              text={t('STOCK_LENDING.OVERVIEW.STOP')}
              tone="negative"
            />
          </Actions>
        )
      }
      header={
        <Screen.NavBar onBack={navigation.goBack} title={t('STOCK_LENDING.OVERVIEW.TITLE')} />
      }
      scrollable
      spacingHorizontal={5}
      testID="StockLendingOverview"
    >
      <Screen.ScrollView>
        <QueryState name="Stock lending" query={awaited} size="screen">
          {() => (isLending ? <StocksOnLoan /> : <LendingPaused />)}
        </QueryState>
      </Screen.ScrollView>
    </Screen>
  );
}
