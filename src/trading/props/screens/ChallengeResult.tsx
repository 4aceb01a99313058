/*
 * Lists the facts of a finished challenge in a card: the plan, the profit or loss, the reason and
 * the day it ended. All of it is read from the account, and a reason or date that is missing
 * leaves its row without a value.
 */
import { Card, Layout, TableRow } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, useDateTimeFormatter } from '@frontend/formatting-core';
import type { PropAccount } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { useTranslation } from '../texts';

const KNOWN_REASONS = ['daily_loss', 'max_loss', 'profit_target'] as const;

/** How a challenge has ended, and why. */
export function ChallengeResult({ account }: { account: PropAccount }) {
  const { t } = useTranslation();
  const { plan_name: plan, starting_balance: start, equity, end_reason, ended_at } = account;
  const format = useAssetFormatter('USD', { decimals: 0 });
  const formatChange = useAssetFormatter('USD', { decimals: 2, sign: 'exceptZero', isOwn: true });
  const formatDate = useDateTimeFormatter('medium', 'date');
  // Narrows the backend's reason to those that have a text. An unknown one becomes undefined, so
  // no key without a translation is ever asked for.
  const reason = KNOWN_REASONS.find((known) => known === end_reason);
  // The result is equity less starting balance: 9,400 after a start with 10,000 gives −600.00.
  return (
    <Layout spacingTop={5}>
      <Card paddingSize="md">
        <TableRow.Fact
          label={t('PROPS.ACCOUNT.CHALLENGE')}
          value={t('PROPS.ACCOUNT.PLAN', { plan, balance: format(start) })}
        />
        <TableRow.Fact
          label={t('PROPS.RESULT.PNL')}
          value={formatChange(Decimal.sub(equity, start).toFixed(2))}
        />
        <TableRow.Fact
          label={t('PROPS.RESULT.REASON')}
          value={reason && t(`PROPS.RESULT.REASON.${reason}`)}
        />
        <TableRow.Fact
          label={t('PROPS.RESULT.ENDED')}
          value={ended_at && formatDate(new Date(ended_at))}
        />
      </Card>
    </Layout>
  );
}
