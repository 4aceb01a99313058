/*
 * Lays out three amounts as a small sum: the whole, what is taken of it and, below a dashed line,
 * what is left. It calculates nothing; callers pass labels with formatted amounts and keep the
 * three consistent.
 */
import type { Tone } from '@frontend/design-system-core';
import { Divider, Layout, TableRow } from '@frontend/design-system-ui-kit-mobile';

export const SimpleTableRow = ({
  left,
  right,
  rightTone,
}: {
  left: string;
  right: string;
  rightTone?: Tone;
}) => (
  <TableRow>
    <TableRow.LeftCell>
      <TableRow.SecondaryText>{left}</TableRow.SecondaryText>
    </TableRow.LeftCell>
    <TableRow.RightCell>
      <TableRow.PrimaryText tone={rightTone}>{right}</TableRow.PrimaryText>
    </TableRow.RightCell>
  </TableRow>
);

type Line = readonly [label: string, amount: string | undefined];

/**
 * `||` turns an empty string into a dash as well as a missing amount. A formatted zero such as
 * '0.00 BTC' is kept.
 */
const toRow = ([left, amount]: Line) => <SimpleTableRow left={left} right={amount || '-'} />;

/** A whole, what is taken of it, and what is left. */
export const LimitTable = ({ whole, taken, left }: Record<'whole' | 'taken' | 'left', Line>) => (
  <Layout>
    {toRow(whole)}
    {toRow(taken)}
    <Divider dashed />
    {toRow(left)}
  </Layout>
);
