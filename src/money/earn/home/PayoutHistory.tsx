/*
 * Lists the payouts of the base rewards, each with the start of its period and either its amount
 * or how far it has come. The hook supplies rows of two sorts, of which only those with a payout
 * are drawn, in the order they arrive.
 */
import { Container, Layout, ListItem, ProgressBar } from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useFormattedReward } from '../../../markets/earnRates';

import type { PayoutWithProgress } from './earnPayouts';
import { SectionHeader } from './SectionHeader';
import { useTranslation } from './texts';
import { useBaseRewardsPayoutHistoryList } from './useBaseRewardsPayoutHistoryList';

/**
 * A missing amount marks a period that is still running: it gets the progress bar and a neutral
 * text. An amount of 0 counts as paid, since the test is for undefined.
 */
function PayoutRow({ payout: { periodStart, progress, amount } }: { payout: PayoutWithProgress }) {
  const { t } = useTranslation();
  const date = useDateTimeFormatter('medium', 'date', { year: false })(new Date(periodStart));
  // Called for a running period as well, because hooks can't be conditional; its result is then
  // not shown.
  const reward = useFormattedReward(amount, { isOwn: true });
  return (
    <ListItem spacingHorizontal={5}>
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel>
          {t('EARN.HOME.PAYOUT_HISTORY.SINCE', { date })}
        </ListItem.LeftPrimaryLabel>
        {amount === undefined && <ProgressBar value={progress} />}
      </ListItem.Left>
      <ListItem.Right>
        <ListItem.RightPrimaryLabel tone={amount === undefined ? 'neutral' : 'positive'}>
          {amount === undefined ? t('EARN.HOME.PAYOUT_HISTORY.RUNNING') : `+${reward}`}
        </ListItem.RightPrimaryLabel>
      </ListItem.Right>
    </ListItem>
  );
}

export function PayoutHistory() {
  const { t } = useTranslation();
  const rows = useBaseRewardsPayoutHistoryList();
  // Strings among the rows carry no payout and fall out here: a string followed by two payout rows
  // leaves two payouts. Their periodStart serves as the key, so it has to be unique.
  const payouts = rows.flatMap((row) => (typeof row === 'string' ? [] : row.payout));
  if (rows.length === 0) return null;
  return (
    <Layout spacingBottom={7}>
      <SectionHeader spacingHorizontal={5} title={t('EARN.HOME.PAYOUT_HISTORY.TITLE')} />
      <Container paddingSize="none" spacingHorizontal={5}>
        {payouts.map((payout) => (
          <PayoutRow key={payout.periodStart} payout={payout} />
        ))}
      </Container>
    </Layout>
  );
}
