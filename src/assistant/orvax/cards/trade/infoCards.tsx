/*
 * Draws three read-only cards, each from one artifact: the preview of a trade, a summary of its
 * risk, and the receipt of its execution. Headings and amount lines come from the translated
 * texts, which the artifact's values are put into. Lines for amount, price, risk level and receipt
 * number are left out when the artifact has no text for them.
 */
import { Card, Text } from '@frontend/design-system-ui-kit-mobile';
import type {
  ExecutionReceiptArtifact,
  RiskSummaryArtifact,
  TradePreviewArtifact,
} from '../../projection/types';
import { useAgentWords } from '../../useAgentWords';
import { DetailRow } from '../DetailRow';
import { useTranslation } from './texts';

/** What the assistant tells of a trade, without asking for anything. */

export function TradePreviewCard({ artifact }: { artifact: TradePreviewArtifact }) {
  const { t } = useTranslation();
  // The price is renamed to match the placeholder in its text. A side "buy" with the pair
  // "BTC/USD" is shown as "BUY BTC/USD", and the trim removes the space left over when either is
  // empty.
  const { side, pair, amount, estimatedPrice: price } = artifact;
  return (
    <Card fullWidth gap={2} variant="on-background">
      <Text tone="neutral" type="label3">
        {t('ORVAX_CHAT.ARTIFACT.TRADE_PREVIEW')}
      </Text>
      <Text type="body3">{`${side.toUpperCase()} ${pair}`.trim()}</Text>
      {amount && (
        <Text tone="neutral" type="body3">
          {t('ORVAX_CHAT.ARTIFACT.AMOUNT', { amount })}
        </Text>
      )}
      {price && (
        <Text tone="neutral" type="body3">
          {t('ORVAX_CHAT.ARTIFACT.ESTIMATED_PRICE', { price })}
        </Text>
      )}
    </Card>
  );
}

export function RiskSummaryCard({ artifact }: { artifact: RiskSummaryArtifact }) {
  const { t } = useTranslation();
  // The bullets go through a Set below because their text is also their React key: the same bullet
  // twice would give two children one key.
  const { riskLevel: level, summary, bullets } = artifact;
  return (
    <Card fullWidth gap={2} variant="on-background">
      {level && (
        <Text tone="neutral" type="label3">
          {t('ORVAX_CHAT.ARTIFACT.RISK_LEVEL', { level })}
        </Text>
      )}
      <Text type="body3">{summary}</Text>
      {[...new Set(bullets)].map((bullet) => (
        <Text key={bullet} type="body3">{`• ${bullet}`}</Text>
      ))}
    </Card>
  );
}

export function ExecutionReceiptCard({ artifact }: { artifact: ExecutionReceiptArtifact }) {
  const { t } = useTranslation();
  // Detail rows are keyed by label and value together, so a label may come again with another
  // value.
  const { statusLabel, receiptId, details } = artifact;
  return (
    <Card fullWidth gap={2} variant="on-background">
      <Text tone="neutral" type="label3">
        {useAgentWords()(statusLabel)}
      </Text>
      {receiptId && <Text type="body3">{t('ORVAX_CHAT.ARTIFACT.RECEIPT', { receiptId })}</Text>}
      {details.map(({ label, value }) => (
        <DetailRow key={`${label}-${value}`} label={label}>
          <Text textAlign="right" type="body3">
            {value}
          </Text>
        </DetailRow>
      ))}
    </Card>
  );
}
