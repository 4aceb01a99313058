/*
 * Lays out label and value rows and, beneath them, a notice when money is taken out of a strategy
 * that isn't hybrid. The table spreads an item straight into a row, so the fields of an item are
 * the row's props. No state is kept here: loading, tone and tap handlers come from the caller.
 */
import type { Tone } from '@frontend/design-system-core';
import { Lock } from '@frontend/design-system-icons';
import { Layout, Notification, Text, TextTooltip } from '@frontend/design-system-ui-kit-mobile';
import { EarnMode } from '@frontend/earn-sdk';
import { useTranslation } from '../texts';

export interface EarnInfoItem {
  /** Each row of a table has another. */
  label: string;
  value: string;
  tone?: Tone;
  /** Explains the value. */
  onPress?: () => void;
  /** Explains the label. */
  onPressTitle?: () => void;
  strikethrough?: boolean;
  /**
   * While true, a skeleton stands in for the value and `onPress` is ignored, so a figure that
   * isn't there yet can't be tapped for its explanation.
   */
  isLoading?: boolean;
}

export function EarnInfoRow({
  label,
  value,
  tone = 'primary',
  onPress,
  onPressTitle,
  strikethrough,
  isLoading,
}: EarnInfoItem) {
  // Shared by both branches below. A struck-through value that can be tapped is wrapped whole in
  // the tooltip, because the line-through is set only on this element.
  const figure = (
    <Text
      flexShrink={1}
      skeleton={isLoading}
      skeletonWidth={100}
      textAlign="right"
      textDecorationLine={strikethrough ? 'line-through' : undefined}
      tone={tone}
      type="value2"
    >
      {value}
    </Text>
  );
  return (
    <Layout align="baseline" gap={4} horizontal justify="between" spacingVertical={3}>
      {onPressTitle ? (
        <TextTooltip onPress={onPressTitle} tone="neutral" type="body2">
          {label}
        </TextTooltip>
      ) : (
        <Text tone="neutral" type="body2">
          {label}
        </Text>
      )}
      {onPress && !isLoading ? (
        <TextTooltip onPress={onPress} textAlign="right" tone={tone} type="value2">
          {strikethrough ? figure : value}
        </TextTooltip>
      ) : (
        figure
      )}
    </Layout>
  );
}

interface EarnInfoTableProps {
  items: readonly EarnInfoItem[];
  mode: EarnMode;
  assetTicker: string;
  isOnChain: boolean;
  isHybrid: boolean;
}

export function EarnInfoTable({
  items,
  mode,
  assetTicker: asset,
  isOnChain,
  isHybrid,
}: EarnInfoTableProps) {
  const { t } = useTranslation();
  // Completes the text key: on chain gives `UNBONDING_INFO_ON_CHAIN`, anything else
  // `UNBONDING_INFO_OFF_CHAIN`.
  const place = isOnChain ? 'ON_CHAIN' : 'OFF_CHAIN';
  return (
    <Layout>
      {items.map((item) => (
        <EarnInfoRow key={item.label} {...item} />
      ))}
      {mode === EarnMode.deallocate && !isHybrid && (
        <Notification
          icon={Lock}
          size="sm"
          spacingTop={3}
          title={t(`EARN_INPUT_FLOW.REVIEW.NOTIFICATION.UNBONDING_INFO_${place}`, { asset })}
          tone="neutral"
        />
      )}
    </Layout>
  );
}
