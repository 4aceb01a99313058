/*
 * Lays out the two-cell rows of the review table and formats the amounts in them. `Row` places any
 * content left and right, and `TextRow` builds on it for a label with a plain text.
 * `useAmountText` turns an `Amount` into text for `FormattedAmount`, and rows elsewhere can call
 * it when they style the text themselves.
 */
import { InfoCircle } from '@frontend/design-system-icons';
import {
  Layout,
  TableRow,
  type TableRowProps,
  Text,
  type TextProps,
  Touchable,
} from '@frontend/design-system-ui-kit-mobile';
import type { FormattableAsset } from '@frontend/formatting-core';
import type { ReactNode } from 'react';
import { useAutoConvertFormatter } from '../../../../markets/markets';

export interface Amount {
  amount: string | undefined;
  asset: FormattableAsset;
  isApproximate?: boolean;
  /** USDG reads as dollars for those who see it so. */
  handleAutoConvert?: boolean;
  /**
   * Left out, it counts as 'asset'.
   */
  decimals?: 'asset' | 'display';
  noCurrencyCode?: boolean;
}

/** To the last digit, unless `decimals` says otherwise. */
export function useAmountText(figure: Amount): string {
  const { amount, asset, isApproximate, handleAutoConvert, decimals = 'asset' } = figure;
  // The flag is turned round here: unless `handleAutoConvert` is set, the conversion of USDG is
  // disabled.
  const format = useAutoConvertFormatter(asset, {
    decimals,
    noCurrencyCode: figure.noCurrencyCode,
    disableUSDG: !handleAutoConvert,
  });
  return `${isApproximate ? '≈ ' : ''}${format(amount)}`;
}

/**
 * The props are spread last, so a caller's own `type` or `skeletonWidth` wins over these defaults.
 */
const PrimaryText = (props: TextProps) => (
  <Text skeletonWidth={96} type={props.tone === 'neutral' ? 'body2' : 'value2'} {...props} />
);

const FormattedAmount = ({ onPress, ...figure }: Amount & Pick<TextProps, 'onPress'>) => (
  <PrimaryText onPress={onPress} textAlign="right">
    {useAmountText(figure)}
  </PrimaryText>
);

/** With `onExplain`, it shows that there is more to know. */
function Label({ text, onExplain }: { text: string; onExplain?: () => void }) {
  const label = <PrimaryText tone="neutral">{text}</PrimaryText>;
  // Without a handler the text stays bare, so that it isn't announced as a button.
  if (!onExplain) return label;
  return (
    <Touchable accessibilityRole="button" hitSlop={12} onPress={onExplain}>
      <Layout align="center" gap={2} horizontal>
        {label}
        <InfoCircle size="xs" tone="neutral" />
      </Layout>
    </Touchable>
  );
}

/**
 * `Row` fills the cells itself, and a press belongs to what is in a cell, not to the whole row.
 */
interface RowProps extends Omit<TableRowProps, 'children' | 'onPress'> {
  left: ReactNode;
  right: ReactNode;
}

const Row = ({ left, right, ...row }: RowProps) => (
  <TableRow {...row}>
    <TableRow.LeftCell>{left}</TableRow.LeftCell>
    <TableRow.RightCell>{right}</TableRow.RightCell>
  </TableRow>
);

/**
 * The parts hang on the row itself, so one import gives `SimpleTableRow.Label` and the others.
 */
export const SimpleTableRow = Object.assign(Row, { PrimaryText, FormattedAmount, Label });

export const TextRow = ({
  label,
  value,
  onExplain,
}: {
  label: string;
  value: string | undefined;
  onExplain?: () => void;
}) => (
  <Row
    left={<Label onExplain={onExplain} text={label} />}
    right={<PrimaryText textAlign="right">{value}</PrimaryText>}
  />
);

/**
 * The element has no props that change, so one instance can stand in all three places.
 */
const waitingRow = <Row left={<PrimaryText skeleton />} right={<PrimaryText skeleton />} />;

export const ConfirmTableSkeleton = () => (
  <Layout>
    {waitingRow}
    {waitingRow}
    {waitingRow}
  </Layout>
);
