/*
 * Offers to link a bank account and reports the result to the agent. Linking opens the Plaid flow,
 * whose success callback submits 'linked'; the other button submits 'dismissed' directly. The
 * buttons show only while the item awaits its resolution.
 */
import { Button, Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { usePlaidLink } from '../../../trading/trade';
import { useTranslation as useApprovalTranslation } from '../cards/tradeApproval/texts';
import { useOrvaxChatUi } from '../projection/chatUi';
import type { LinkPlaidAchItem } from '../projection/types';
import { useTranslation } from '../texts';

/**
 * Must equal the map key declared for this tool in the registry, or the answer is handed in where
 * nothing waits for it.
 */
const LINK_MAP_KEY = 'link_plaid_ach';

/** Links a bank account on the funding screens, and tells the agent how it went. */
export function LinkBankCard({ item }: { item: LinkPlaidAchItem }) {
  const { t } = useTranslation();
  const approval = useApprovalTranslation();
  const { submitToolResult } = useOrvaxChatUi();
  // The registry declares no domain id for this tool, so `id` has to be the one the wait falls
  // back to, that of the tool call.
  const { id, reason, outcome, isPendingResolution } = item;
  // Narrower than the result schema, which also allows 'failed'.
  const answer = (chosen: 'linked' | 'dismissed') =>
    void submitToolResult(LINK_MAP_KEY, id, { outcome: chosen });
  // Whoever turns back there can still try again, or say here that they'd rather not.
  const { openPlaidLink } = usePlaidLink({ onSuccess: () => answer('linked') });

  // An item that is neither pending nor has an `outcome` was closed without an answer, and says
  // so.
  return (
    <Card fullWidth gap={3}>
      <Text type="label2">{t('ORVAX_CHAT.LINK_BANK.TITLE')}</Text>
      {reason && (
        <Text tone="neutral" type="body3">
          {reason}
        </Text>
      )}
      {isPendingResolution && (
        <Layout gap={3} horizontal spacingTop={3}>
          <Button
            size="sm"
            text={t('ORVAX_CHAT.LINK_BANK.LINK')}
            onPress={() => void openPlaidLink()}
          />
          <Button
            emphasis="medium"
            size="sm"
            text={t('ORVAX_CHAT.LINK_BANK.DISMISS')}
            tone="neutral"
            onPress={() => answer('dismissed')}
          />
        </Layout>
      )}
      {!isPendingResolution && !outcome && (
        <Text tone="neutral" type="label3">
          {approval.t('ORVAX_CHAT.TRADE_APPROVAL.CLOSED')}
        </Text>
      )}
      {outcome && <Text type="label3">{t(`ORVAX_CHAT.LINK_BANK.${outcome}`)}</Text>}
    </Card>
  );
}
