/*
 * Lists the facts of an order in rows that depend on its trigger and type. Time orders get their
 * coming dates, price orders get prices, a buy names its payment method and other types name the
 * asset received. The conditional groups are components of their own, so their hooks run only when
 * the group is drawn.
 */
import { type SanitizedScheduledAction, type ScheduledTrigger, util } from '@frontend/cts-core';
import { Container, TableRow, Text } from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import { fromUnixTime } from 'date-fns';
import { maskNumber } from '../../payment/usePaymentMethodName';
import { getRunAfterNext, notBeforeNow } from '../schedule';
import { useFormattedScheduledPrice } from '../useFormattedScheduledPrice';
import { usePaymentAccounts, useSepaDirectDebitAccount } from '../usePaymentAccounts';
import { usePaymentMethodLabel } from '../usePaymentMethodLabel';
import { useIsMissingPaymentMethod } from '../useScheduledOrderError';
import { useTokenizedEquitiesMarketClosedWindows } from '../useTokenizedEquitiesMarketClosedWindows';
import { useCurrentPrice } from './OrderStatistics';
import { useTranslation } from './texts';

type ActionProps = { action: SanitizedScheduledAction };

function Payment({ action }: ActionProps) {
  const { t } = useTranslation();
  const { funding_type, card_id, account_id } = action.paymentData;
  const kind = usePaymentMethodLabel(funding_type, action.spendAsset.asset);
  const isMissing = useIsMissingPaymentMethod(action);
  const isSepa = funding_type === 'sepaDirectDebitAdyen';
  // A card id wins over an account id, and whichever is found is the key for both lookups below.
  const id = card_id ?? account_id;
  // SEPA accounts come from a hook of their own, which gets no id for other funding types. The
  // general list below is the counterpart, with a condition that is false for SEPA.
  const sepa = useSepaDirectDebitAccount(isSepa ? id : undefined);
  const { data: accounts } = usePaymentAccounts(funding_type ?? '', !isSepa && id !== undefined);
  const account = sepa.account ?? accounts?.find((known) => known.account_id === id);
  // The first part is the card type, else the institution's name, else the general label of the
  // funding type. Empty parts are dropped, so the general label can stand alone while no account
  // is found.
  const label = [
    account?.card_type ?? account?.institution_name ?? kind,
    maskNumber(account?.last_four_digits ?? account?.account_number),
  ].filter(Boolean);
  return (
    <TableRow.Fact
      label={t('ORDER_DETAILS.PAYMENT')}
      value={isMissing ? t('ORDERS.NO_PAYMENT_METHOD') : label.join(' ') || undefined}
    />
  );
}

function Dates({
  next,
  trigger,
  isTokenized,
}: {
  next: number;
  trigger: Extract<ScheduledTrigger, { type: 'time' }>;
  isTokenized: boolean;
}) {
  const { t } = useTranslation();
  const formatDate = useDateTimeFormatter('medium', 'date');
  const { data: daysOff } = useTokenizedEquitiesMarketClosedWindows({ enabled: isTokenized });
  // The window includes its start but not its end. With a window from 100 to 200, runs at 100 and
  // 199 fall on a day off and a run at 200 does not.
  const isOnDayOff = isTokenized && daysOff?.some(({ from, to }) => from <= next && next < to);
  // This is reckoned from the next run, not from today. If it yields nothing, the row below gets
  // that empty value and no date is formatted.
  const following = getRunAfterNext(trigger, next);
  const now = useNow();
  return (
    <>
      <TableRow.Fact label={t('ORDER_DETAILS.NEXT')} value={formatDate(fromUnixTime(next))} />
      {isOnDayOff && (
        <Text tone="neutral" type="body3">
          {t('ORDER_DETAILS.MARKET_CLOSED')}
        </Text>
      )}
      <TableRow.Fact
        label={t('ORDER_DETAILS.FOLLOWING')}
        value={following && formatDate(notBeforeNow(following, now))}
      />
    </>
  );
}

function Prices({ action, quote }: ActionProps & { quote: string }) {
  const { t } = useTranslation();
  const paid = action.parentQuote && util.unitPriceOf(action.parentQuote);
  // The hook is called even without a parent quote, since hooks can't be conditional. The row
  // below then gets undefined instead of this result.
  const paidPrice = useFormattedScheduledPrice(paid?.amount, paid?.asset ?? quote);
  return (
    <>
      <TableRow.Fact
        label={t('ORDER_DETAILS.CURRENT_PRICE')}
        value={useCurrentPrice(action, quote)}
      />
      <TableRow.Fact label={t('ORDER_DETAILS.PROTECTS')} value={paid && paidPrice} />
    </>
  );
}

export function ActionFacts({ action }: ActionProps) {
  const { t } = useTranslation();
  const formatDate = useDateTimeFormatter('medium', 'date');
  const { type, trigger, nextOccurrence, spendAsset, receiveAsset, createdAt } = action;
  // Either side may be the tokenized one, so buying and selling such an asset both look up the
  // days off.
  const isTokenized = [spendAsset, receiveAsset].some(
    ({ asset_class }) => asset_class === 'tokenized_asset',
  );
  return (
    <Container horizontalPaddingSize="md" verticalPaddingSize="sm">
      {trigger.type === 'time' && nextOccurrence !== undefined && (
        <Dates isTokenized={isTokenized} next={nextOccurrence} trigger={trigger} />
      )}
      {trigger.type === 'price' && <Prices action={action} quote={trigger.quote_asset} />}
      {type === 'buy' ? (
        <Payment action={action} />
      ) : (
        <TableRow.Fact label={t('ORDER_DETAILS.RECEIVE_IN')} value={receiveAsset.asset} />
      )}
      <TableRow.Fact
        label={t('ORDER_DETAILS.CREATED')}
        value={formatDate({ unixTimestamp: createdAt })}
      />
    </Container>
  );
}
