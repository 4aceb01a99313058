/*
 * Draws the facts about a competition in one line, with dividers between them. The row takes a set
 * of items by type and an order of types, drops the types that have no item, and hands each of the
 * others to a switch that picks the component for it. Those components translate and format their
 * own values, and a rank or reward that is not known yet shows as a dash.
 */
import { Trophy } from '@frontend/design-system-icons';
import { Divider, Layout, Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, useFormattedInteger } from '@frontend/formatting-core';
import {
  type AssetAmount,
  COMPETITION_MARKET_TYPES,
  type CompetitionMarketType,
  type CompetitionMetaItem,
  type CompetitionMetaItems,
  type CompetitionMetaItemType,
} from '@frontend/rewards-core';
import { Fragment, memo } from 'react';
import { useTranslation } from '../texts';

const UNKNOWN = '-';

/**
 * Picks the member of the item union that has the given type, so that the props below follow the
 * core package’s definition.
 */
type ItemOf<Type extends CompetitionMetaItemType> = Extract<CompetitionMetaItem, { type: Type }>;

export function CompetitionMetaMarketTypeItem({ type }: { type: CompetitionMarketType }) {
  const { t } = useTranslation();
  // A market type outside the known list has no translation key, so its raw name is shown.
  const isKnown = COMPETITION_MARKET_TYPES.includes(type);
  return (
    <Text tone="neutral" type="body3">
      {isKnown ? t(`competitions.card.meta.marketType.${type}`) : type}
    </Text>
  );
}

export function CompetitionMetaMaxRewardItem({ asset, amount }: AssetAmount) {
  // The currency code is left out, as the trophy alone marks the amount.
  const format = useAssetFormatter(asset, { decimals: 'exact', noCurrencyCode: true });
  return (
    <Layout align="center" gap={1} horizontal>
      <Trophy size="xs" tone="neutral" />
      <Text tone="neutral" type="body3">
        {format(amount)}
      </Text>
    </Layout>
  );
}

interface LabelValueProps {
  label: string;
  value: string;
  valueTone?: TextProps['tone'];
}

/**
 * Label and value are nested in one text, so that they are cut off together at the end of a single
 * line. The non-breaking space keeps them from being parted.
 */
export const CompetitionMetaLabelValue = ({
  label,
  value,
  valueTone = 'primary',
}: LabelValueProps) => (
  <Text numberOfLines={1} tone="neutral" type="body3">
    {`${label}\u00A0`}
    <Text tone={valueTone} type="body3">
      {value}
    </Text>
  </Text>
);

export function CompetitionMetaRankItem({ value }: Pick<ItemOf<'rank'>, 'value'>) {
  const { t } = useTranslation();
  // A hook can’t be skipped, so a missing rank is formatted as 0 and the result is thrown away
  // below. Only null becomes the dash; a real 0 would be shown as a number.
  const rank = useFormattedInteger(value ?? 0);
  return (
    <CompetitionMetaLabelValue
      label={t('competitions.card.meta.rank')}
      value={value === null ? UNKNOWN : rank}
    />
  );
}

export function CompetitionMetaRewardItem({ variant, value }: Omit<ItemOf<'reward'>, 'type'>) {
  const { t } = useTranslation();
  // Called with or without a value, as hooks must be. The formatter is used just when there is an
  // amount.
  const format = useAssetFormatter(value?.asset ?? '', { isOwn: true });
  // Whatever is not granted reads as an estimate.
  const label = variant === 'granted' ? 'myReward' : 'estimated';
  return (
    <CompetitionMetaLabelValue
      label={t(`competitions.card.meta.reward.${label}`)}
      value={value ? format(value.amount) : UNKNOWN}
      valueTone="positive"
    />
  );
}

export function CompetitionMetaStatusLabelItem({
  variant,
}: Pick<ItemOf<'statusLabel'>, 'variant'>) {
  const { t } = useTranslation();
  // Any other variant falls back to disqualified.
  const label = variant === 'notQualified' ? 'notQualified' : 'disqualified';
  return (
    <Text tone="neutral" type="label3">
      {t(`competitions.card.meta.statusLabel.${label}`)}
    </Text>
  );
}

export function CompetitionMetaRowItem({ item }: { item: CompetitionMetaItem }) {
  // Switching on the type narrows the item, so each case can reach the fields of its own kind.
  switch (item.type) {
    case 'spot':
    case 'futures':
    case 'margin':
      return <CompetitionMetaMarketTypeItem type={item.type} />;
    case 'maxReward':
      return <CompetitionMetaMaxRewardItem amount={item.amount} asset={item.asset} />;
    case 'rank':
      return <CompetitionMetaRankItem value={item.value} />;
    case 'reward':
      return <CompetitionMetaRewardItem value={item.value} variant={item.variant} />;
    case 'statusLabel':
      return <CompetitionMetaStatusLabelItem variant={item.variant} />;
    // A type without a component here draws nothing, but the row still counts it and puts a
    // divider beside it.
    default:
      return null;
  }
}

interface CompetitionMetaRowProps {
  items: CompetitionMetaItems;
  order: readonly CompetitionMetaItemType[];
}

/** Whatever of the order there is, in a row; nothing without any. */
export const CompetitionMetaRow = memo(function CompetitionMetaRow({
  items,
  order,
}: CompetitionMetaRowProps) {
  // The order decides the sequence, and gaps close up. With the order spot, rank, reward and no
  // item for rank, two items remain with one divider between them.
  const shown = order.flatMap((type): CompetitionMetaItem[] => {
    const item = items[type];
    return item ? [item] : [];
  });
  // Returns before the layout, so that no empty row adds a gap to the card.
  if (shown.length === 0) return null;
  return (
    <Layout align="center" horizontal wrap>
      {shown.map((item, index) => (
        <Fragment key={item.type}>
          {index > 0 && <Divider spacingHorizontal={1} vertical />}
          <CompetitionMetaRowItem item={item} />
        </Fragment>
      ))}
    </Layout>
  );
});
