/*
 * Shows referral payouts by date and amount, page by page. The paging fields are split off from
 * the hook's result, and the rest goes to QueryState together with the list, so that the rows are
 * drawn only from the payouts it hands to its child function. While there is a next page, a button
 * below the rows loads it.
 */
import { Button, Container, Layout, QueryState, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, useDateTimeFormatter } from '@frontend/formatting-core';
import { getReferralPayout, REVSHARE_DISPLAY_CURRENCY } from '@frontend/rewards-core';
import { useTranslation } from '../texts';
import { useRevShareReferralHistory } from './transactions';

/** What referrals have paid, the latest first. */
export function RevShareReferralHistory() {
  const { t } = useTranslation();
  const format = useAssetFormatter(REVSHARE_DISPLAY_CURRENCY, { sign: 'always', isOwn: true });
  const formatDate = useDateTimeFormatter('medium', 'date');
  // The list is undefined until a first page exists and an array from then on, even an empty one,
  // so a history still loading differs from one without payouts. Rows keep the order the hook
  // gives them; nothing is sorted here.
  const { transactions, hasNextPage, isFetchingNextPage, loadMore, ...query } =
    useRevShareReferralHistory(REVSHARE_DISPLAY_CURRENCY);
  return (
    <Container paddingSize="lg">
      <Text accessibilityRole="header" spacingBottom={4} type="label1">
        {t('referrer.revShare.history.title')}
      </Text>
      <QueryState
        empty={{ body: t('referrer.revShare.history.empty') }}
        failure={{ body: t('referrer.revShare.history.failure') }}
        name="Referral payouts"
        query={{ ...query, data: transactions }}
      >
        {(payouts) => (
          <Layout gap={4}>
            {payouts.map((payout) => (
              <Layout horizontal justify="between" key={payout.ref_id}>
                <Text tone="neutral" type="body2">
                  {formatDate(new Date(payout.time))}
                </Text>
                <Text tone="positive" type="label2">
                  {format(getReferralPayout(payout, REVSHARE_DISPLAY_CURRENCY))}
                </Text>
              </Layout>
            ))}
            {hasNextPage && (
              <Button
                emphasis="low"
                loading={isFetchingNextPage}
                onPress={loadMore}
                size="sm"
                text={t('COMMON.SHOW_MORE')}
              />
            )}
          </Layout>
        )}
      </QueryState>
    </Container>
  );
}
