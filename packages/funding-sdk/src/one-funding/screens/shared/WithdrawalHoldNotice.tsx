/*
 * Sums up the customer's withdrawal holds in one warning, with their total and the day the last
 * one ends.
 */
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import Decimal from 'decimal.js';
import { ASSETS } from '../../../core/constants';
import { commonFormatter } from '../../../core/utils';
import { useListFundingWithdrawalHolds } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useFundingSDKFormatAmountFn, useOneFundingDepComponents } from '../../context';

const { useTranslation } = defineTexts({
  'OneFunding.WithdrawalHolds':
    '{{amount}} from recent deposits can’t be withdrawn yet. All of it is free on {{date}}.',
});

/** Why money that shows in the balance can't leave yet: told before the customer tries. */
export function WithdrawalHoldNotice() {
  const { t } = useTranslation();
  const { Notification } = useOneFundingDepComponents();
  const formatAmountFn = useFundingSDKFormatAmountFn({ isOwn: true });
  const formatDate = useDateTimeFormatter('medium', 'date');
  const { data: holds } = useListFundingWithdrawalHolds({ params: { options: requestOptions } });
  // Covers both a list that hasn't loaded and an empty one. Without this, `Math.max` below would
  // get no values and return -Infinity, which is no date.
  if (!holds?.length) return null;
  // Decimal adds without binary rounding, so 0.1 and 0.2 make "0.3", and `toFixed` never writes an
  // exponent.
  const total = Decimal.sum(...holds.map(({ amount_usd }) => amount_usd)).toFixed();
  const amount = formatAmountFn(total, ASSETS.USD, commonFormatter, 'formattedAmountWithAsset');
  // The text promises that all of it is free, so the latest expiry counts: holds ending in two and
  // five days give the fifth.
  const end = Math.max(...holds.map(({ expires }) => Date.parse(expires)));
  const text = t('OneFunding.WithdrawalHolds', { amount, date: formatDate(new Date(end)) });
  return <Notification text={text} tone="warning" />;
}
