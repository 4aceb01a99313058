/*
 * Asks the customer to approve or decline a request and shows what became of it. A press submits
 * the outcome through the chat's `submitToolResult`; what the card shows afterwards comes from the
 * item's fields. The buttons give way to the decision, to a note that it is unconfirmed, or to a
 * closing line if none was made.
 */
import { Button, Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex } from '@frontend/hooks';
import { useTranslation as useApprovalTranslation } from '../cards/tradeApproval/texts';
import { useOrvaxChatUi } from '../projection/chatUi';
import type { GenericApprovalItem } from '../projection/types';
import { useTranslation } from '../texts';
import { APPROVAL_MAP_KEY } from '../tools/mapKeys';

/** For what the agent may only do with the customer's consent, and has no card of its own. */
export function GenericApprovalCard({ item }: { item: GenericApprovalItem }) {
  const { t } = useTranslation();
  // A second set of texts, needed only for the closing line shared with the trade approval.
  const approval = useApprovalTranslation();
  const { submitToolResult, isAnswerUnsent = false } = useOrvaxChatUi();
  const { withMutex, isExecuting } = useAsyncMutex();
  const { approvalId, title, description, status, decision, isPendingResolution } = item;
  const { isDecisionOnItsWay = false } = item;
  // A decision under way whose answer is unsent hides the buttons and shows the "unconfirmed" text
  // instead of a verdict.
  const isUnsent = isDecisionOnItsWay && isAnswerUnsent;
  const isDeciding = isExecuting || isDecisionOnItsWay;
  // Picks which button spins. The item records a refusal as 'rejected', though the outcome sent is
  // 'declined'.
  const isDeclining = isDeciding && decision === 'rejected';

  // Runs inside the mutex, so `isExecuting` disables both buttons while the submission runs.
  // `approvalId` tells this request apart from others under the same key.
  const decide = (outcome: 'approved' | 'declined') =>
    void withMutex(() => submitToolResult(APPROVAL_MAP_KEY, approvalId, { outcome }));

  // Example: with `decision` 'approved' and still on its way, both buttons are disabled, Approve
  // spins and no verdict shows. Once it has arrived and nothing is pending, only the verdict
  // remains.
  return (
    <Card fullWidth gap={3}>
      <Text type="label2">{title}</Text>
      <Text tone="neutral" type="body3">
        {description}
      </Text>
      {(isPendingResolution || isDecisionOnItsWay) && !isUnsent && (
        <Layout gap={3} horizontal spacingTop={3}>
          <Button
            disabled={isDeciding}
            loading={isDeciding && !isDeclining}
            size="sm"
            text={t('ORVAX_CHAT.APPROVAL.APPROVE')}
            onPress={() => decide('approved')}
          />
          <Button
            disabled={isDeciding}
            emphasis="medium"
            loading={isDeclining}
            size="sm"
            text={t('ORVAX_CHAT.APPROVAL.DECLINE')}
            tone="neutral"
            onPress={() => decide('declined')}
          />
        </Layout>
      )}
      {!isPendingResolution && !decision && (
        <Text tone="neutral" type="label3">
          {approval.t(`ORVAX_CHAT.TRADE_APPROVAL.${status === 'done' ? 'ANSWERED' : 'CLOSED'}`)}
        </Text>
      )}
      {isUnsent && <Text type="label3">{t('ORVAX_CHAT.APPROVAL.UNCONFIRMED')}</Text>}
      {decision && !isDecisionOnItsWay && (
        <Text type="label3">{t(`ORVAX_CHAT.APPROVAL.${decision}`)}</Text>
      )}
    </Card>
  );
}
