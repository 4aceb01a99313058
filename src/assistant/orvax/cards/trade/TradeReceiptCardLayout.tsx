/*
 * Lays out a receipt card in three parts set apart by dashed dividers: the caller's header, the
 * caller's rows on what was traded, and rows drawn from the artifact's status, date, owner,
 * payment method, fee and total. Callers can build their rows with a helper that turns a text into
 * one row or none, so an empty text leaves no lone label behind. Status, payment method and fee
 * label pass through the agent-words hook, while owner, fee value and total are shown as they
 * came.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import { Card, Divider, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useFormattingSettings } from '@frontend/formatting-core';
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { paymentMethodLooksLikeVorlanBalance } from '../../projection/receipt';
import type { MultiTradeReceiptArtifact, TradeReceiptArtifact } from '../../projection/types';
import { useAgentWords } from '../../useAgentWords';
import { DetailRow } from '../DetailRow';
import { formatTradeReceiptDateTime } from './receiptDate';
import { useTranslation } from './texts';

/**
 * A row ready to be drawn. The key may repeat within a list, since the layout puts the row's
 * position in front of it.
 */
export interface TradeDetailRow {
  key: string;
  label: string;
  value: ReactElement;
}

const ReceiptValue = ({ children }: { children: string }) => (
  <Text selectable textAlign="right" type="body3">
    {children}
  </Text>
);

/** None for what the agent has left out. */
export const toDetailRows = (key: string, label: string, text: string): TradeDetailRow[] =>
  text ? [{ key, label, value: <ReceiptValue>{text}</ReceiptValue> }] : [];

/** Marks a fee that a promotion has taken away. */
function FeePromotionBadge() {
  const backgroundColor = readColor('notification', useTheme(), 'content-title-positive');
  return (
    <View aria-hidden style={[styles.badge, { backgroundColor }]}>
      <Text tone="inverted" type="caption2">
        +
      </Text>
    </View>
  );
}

interface TradeReceiptCardLayoutProps {
  header: ReactNode;
  common: TradeReceiptArtifact | MultiTradeReceiptArtifact;
  tradeDetailRows: readonly TradeDetailRow[];
}

/** What all receipts of the assistant have in common: what was traded, then how it was paid. */
export function TradeReceiptCardLayout({
  header,
  common,
  tradeDetailRows,
}: TradeReceiptCardLayoutProps) {
  const { t } = useTranslation();
  const say = useAgentWords();
  const { status, accountOwner, paymentMethod, feeLabel, feeValue, feeHighlight, total } = common;
  // The label comes with the date because it depends on the text: a day alone, or midnight in UTC,
  // gets "Date", and anything else gets "Date & Time", even a text that is no date.
  const { display: date, label: dateLabel } = formatTradeReceiptDateTime(
    common.dateTime,
    useFormattingSettings(),
  );
  // Judged on the agent's raw text, before `say` has a chance to reword it.
  const isFromBalance = paymentMethodLooksLikeVorlanBalance(paymentMethod);
  // Label and value pairs in the order shown. A pair with an empty value is skipped when drawn,
  // and the labels serve as React keys, so no two may be equal.
  const facts = [
    [t('ORVAX_CHAT.TRADE_RECEIPT.STATUS'), say(status)],
    [dateLabel, date],
    [t('ORVAX_CHAT.TRADE_RECEIPT.ACCOUNT_OWNER'), accountOwner],
    [
      t(`ORVAX_CHAT.TRADE_RECEIPT.${isFromBalance ? 'PAID_FROM' : 'PAID_WITH'}`),
      say(paymentMethod),
    ],
  ] as const;

  return (
    <Card fullWidth gap={5} variant="on-background">
      {header}
      <Divider dashed />
      <Layout gap={3}>
        {tradeDetailRows.map(({ key, label, value }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: The agent may list an asset twice.
          <DetailRow key={`${place}-${key}`} label={label}>
            {value}
          </DetailRow>
        ))}
      </Layout>
      <Divider dashed />
      <Layout gap={3}>
        {facts.map(([label, value]) =>
          value ? (
            <DetailRow key={label} label={label}>
              <ReceiptValue>{value}</ReceiptValue>
            </DetailRow>
          ) : null,
        )}
        {Boolean(feeValue) && (
          <DetailRow label={say(feeLabel)}>
            <Layout align="center" gap={2} horizontal>
              {feeHighlight && <FeePromotionBadge />}
              <ReceiptValue>{feeValue}</ReceiptValue>
            </Layout>
          </DetailRow>
        )}
        {Boolean(total) && (
          <DetailRow label={t('ORVAX_CHAT.TRADE_RECEIPT.TOTAL')}>
            <Text selectable textAlign="right" type="label2">
              {total}
            </Text>
          </DetailRow>
        )}
      </Layout>
    </Card>
  );
}

const styles = StyleSheet.create({
  badge: {
    width: 16,
    height: 16,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
