/*
 * Draws one part of an asset's holdings with its colour, amount and best rate, and in the sheet
 * variant the buttons for it. It decides nothing about money itself: the caller says what is
 * allowed and receives the chosen option through onOption. Whether vault details are offered is
 * the one choice made from the entry's own strategy.
 */
import { Button, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { getEarningAmounts, isHybridStrategy } from '@frontend/earn-sdk';
import { useAssetFormatter, usePercentFormatter } from '@frontend/formatting-core';
import { View } from 'react-native';
import { HeldAmounts } from '../withdrawal/HeldAmounts';
import type { BreakdownEntry } from './breakdown';
import { useTranslation } from './texts';
import type { BreakdownOption } from './useBreakdownAction';
import { useColors } from './useColors';

/**
 * The radius is half the side, which makes the square a circle.
 */
const DOT = { width: 10, height: 10, borderRadius: 5 };

interface AllocationBreakdownItemProps {
  entry: BreakdownEntry;
  asset: string;
  /** "row" leaves out what can be done with it. */
  variant?: 'sheet' | 'row';
  /**
   * An option that isn't allowed gets no button at all; areOptionsDisabled keeps the button but
   * greys it out.
   */
  options: { canAllocate: boolean; canDeallocate: boolean };
  areOptionsDisabled?: boolean;
  /** In percent. */
  highestRate: number;
  onOption: (option: BreakdownOption) => void;
}

/** A part of the holdings, and what can be done with it. */
export function AllocationBreakdownItem({
  entry,
  asset,
  variant = 'row',
  options,
  areOptionsDisabled = false,
  highestRate,
  onOption,
}: AllocationBreakdownItemProps) {
  const { t } = useTranslation();
  // Looked up by the entry's type, so a new type needs a colour in useColors.
  const color = useColors()[entry.type];
  const format = useAssetFormatter(asset, { isOwn: true });
  const formatPercent = usePercentFormatter();
  const { label, description, allocated, strategy } = entry;
  // Missing for a part without a strategy or allocation; the amount then comes from the entry
  // itself.
  const allocation = strategy?.allocation;
  // What is on its way back stands below, and earns no more.
  const amount = allocation ? getEarningAmounts(allocation).native : allocated.native;
  // The const assertion keeps each option and key a literal, as onOption and the text keys expect.
  // The order here is the order of the buttons.
  const choices = [
    { option: 'stake', key: 'STAKE', isOffered: options.canAllocate },
    { option: 'unstake', key: 'UNSTAKE', isOffered: options.canDeallocate },
    {
      option: 'vault-details',
      key: 'VAULT_DETAILS',
      isOffered: strategy !== undefined && isHybridStrategy(strategy),
    },
  ] as const;
  // A rate of 4.5 is formatted from 0.045, and a rate of 0 isn't shown. Vault details stay open to
  // a press while the other buttons are disabled, as they move no money. The label for screen
  // readers adds the entry's name, because several entries can have buttons with the same text.
  return (
    <Layout gap={4} spacingVertical={4} testID={`Breakdown-${strategy?.id ?? entry.type}`}>
      <Layout align="center" gap={3} horizontal>
        <View style={[DOT, { backgroundColor: color }]} />
        <Layout flex>
          <Text type="label1">{label}</Text>
          <Text tone="neutral" type="body3">
            {description}
          </Text>
          <HeldAmounts allocation={allocation} format={format} />
        </Layout>
        <Layout align="end">
          <Text type="value2">{format(amount)}</Text>
          {highestRate > 0 && (
            <Text tone="positive" type="body3">
              {t('ADP.EARN.BREAKDOWN.RATE', { rate: formatPercent(highestRate / 100) })}
            </Text>
          )}
        </Layout>
      </Layout>
      {variant === 'sheet' && (
        <Layout gap={3} horizontal wrap>
          {choices
            .filter(({ isOffered }) => isOffered)
            .map(({ option, key }) => (
              <Button
                key={option}
                accessibilityLabel={`${t(`ADP.EARN.OPTIONS.${key}`)}, ${label}`}
                disabled={areOptionsDisabled && option !== 'vault-details'}
                emphasis="medium"
                onPress={() => onOption(option)}
                size="sm"
                text={t(`ADP.EARN.OPTIONS.${key}`)}
                tone="neutral"
              />
            ))}
        </Layout>
      )}
    </Layout>
  );
}
