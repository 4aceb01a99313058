/*
 * Lists the entries of the futures account, newest first, for one contract or for all. The log is
 * asked for only while the customer is signed in to futures, and is read again on a pull and while
 * the list is shown. From the query and the session state the list works out whether to show
 * placeholders, a failure, a notice or the usual header, and Entry draws the single rows.
 */
import { useTap } from '@frontend/app-core';
import { Transfer } from '@frontend/design-system-icons';
import {
  CircleIcon,
  FailureMessage,
  ListItem,
  PullToRefresh,
  Screen,
} from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, useDateTimeFormatter } from '@frontend/formatting-core';
import { type FuturesLogEntry, useGetFuturesAccountLog } from '@frontend/futures-handlers';
import { usePullToRefresh, useRereadWhileShown } from '@frontend/hooks';
import {
  FUTURES_PAYMENT_CURRENCY,
  futuresStore$,
  getBaseAssetNameFromContract,
  hasFuturesSessionEnded$,
  useIsFuturesReady,
} from '../../../markets/futures';
import {
  changeTrend,
  PriceListItemSkeletonList,
  TradeListAssetIcon,
} from '../../../markets/markets';
import { HeaderComponent } from '../../transactions';

import { StatusNotice } from '../status/StatusNotice';
import { getEntryTitle } from './describeEntry';
import { useTranslation } from './texts';

/**
 * Draws one row. An entry without a contract gets the transfer icon, and only a gain is coloured.
 * If the fee is the whole change, say a fee of 0.5 and a change of -0.5, the second line just says
 * that it is a fee, since the amount already stands above it.
 */
function Entry({ entry }: { entry: FuturesLogEntry }) {
  const { t } = useTranslation();
  // An entry that names no asset is shown in the currency in which futures are paid.
  const { asset = FUTURES_PAYMENT_CURRENCY, change, contract, date, fee } = entry;
  const formatTime = useDateTimeFormatter('medium', 'datetime');
  const format = useAssetFormatter(asset, { isOwn: true });
  // The change carries a plus or minus sign, except at zero; the fee is formatted without this
  // setting.
  const formatChange = useAssetFormatter(asset, { sign: 'exceptZero', isOwn: true });
  const base = getBaseAssetNameFromContract(contract);
  return (
    <ListItem
      icon={
        contract ? (
          <TradeListAssetIcon asset={base} assetClass="currency" />
        ) : (
          <CircleIcon emphasis="low" icon={Transfer} size="sm" tone="neutral" />
        )
      }
      spacingHorizontal={5}
      testID="FuturesEntry"
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel wrap>
          {t(getEntryTitle(entry), { asset: base })}
        </ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel>{formatTime(new Date(date))}</ListItem.SecondaryLabel>
      </ListItem.Left>
      <ListItem.Right>
        <ListItem.RightPrimaryLabel
          tone={changeTrend(change) === 'positive' ? 'positive' : 'primary'}
        >
          {formatChange(change)}
        </ListItem.RightPrimaryLabel>
        {fee ? (
          <ListItem.SecondaryLabel>
            {fee === -change
              ? t('FUTURES.HISTORY.ONLY_FEE')
              : t('FUTURES.HISTORY.FEE', { fee: format(fee) })}
          </ListItem.SecondaryLabel>
        ) : null}
      </ListItem.Right>
    </ListItem>
  );
}

/** What came into the futures account and what left it: of one contract, or of all. */
export function FuturesLedgerList({ contract }: { contract?: string }) {
  const { t } = useTranslation();
  const isSignedIn = useTap(futuresStore$.isSignedIn);
  const isOutOfReach = useTap(hasFuturesSessionEnded$);
  const isReady = useIsFuturesReady();
  // Without a contract the query is left empty, which asks for the entries of all contracts.
  const { data, isError, isFetching, refetch } = useGetFuturesAccountLog({
    params: { query: contract ? { contract } : {} },
    options: { enabled: isSignedIn },
  });
  // toSorted makes a copy, so the data that the query holds keeps its order. The dates are
  // compared as text, which gives the order of time as long as they share one ISO form.
  const logs = data?.logs.toSorted((one, other) => other.date.localeCompare(one.date));
  const pull = usePullToRefresh(refetch, isFetching);
  // The check stands inside the callback, so a signed-out customer causes no request.
  useRereadWhileShown(() => isSignedIn && refetch());
  // A customer who is ready but not signed in isn't loading: no answer will come, and the header
  // may say that there is nothing. After an error the placeholders go too, in favour of the
  // failure message.
  const isLoading = !isReady || (isSignedIn && !data && !isError);

  // The failure message needs an error and no data, so a failed reread leaves the entries on
  // screen. An entry without an id is keyed by its date and info together.
  return (
    <Screen.FlashList
      data={logs}
      keyExtractor={({ id, date, info }) => id ?? `${date} ${info}`}
      ListFooterComponent={isLoading ? <PriceListItemSkeletonList numToDisplay={6} /> : null}
      ListHeaderComponent={
        isError && !data ? (
          <FailureMessage
            body={t('FUTURES.HISTORY.FAILED')}
            isRetrying={isFetching}
            onRetry={() => void refetch()}
            size="screen"
          />
        ) : isOutOfReach ? (
          // Nobody knows whether it is empty.
          <StatusNotice />
        ) : (
          <HeaderComponent
            hasAnyFiltersSet={false}
            hasAnyTransaction={Boolean(data?.logs.length)}
            isLoading={false}
            isLoadingFutures={isLoading}
            onApplyFilters={() => undefined}
            onClearFilters={() => undefined}
            variant="futures"
          />
        )
      }
      refreshControl={isSignedIn ? <PullToRefresh {...pull} /> : undefined}
      renderItem={({ item }) => <Entry entry={item} />}
    />
  );
}
