/*
 * Lays out a receipt from table rows to show what the cells can hold: badges, one or two texts,
 * icons, a long fact and a loading value. Plain rows go through a local helper, while rows with an
 * icon or a press are composed directly.
 */
import { Copy, InfoCircle } from '@frontend/design-system-icons';
import { Container, Divider, TableRow } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { Example } from '../Example';

/**
 * Takes just a label and the right cell's content and passes nothing else on, so a row that needs
 * an icon or onPress can't be built with it.
 */
const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <TableRow>
    <TableRow.LeftCell>
      <TableRow.LeftLabel>{label}</TableRow.LeftLabel>
    </TableRow.LeftCell>
    <TableRow.RightCell>{children}</TableRow.RightCell>
  </TableRow>
);

/**
 * The two pressable rows differ in their target: for the fee the whole row takes the press, for
 * the address the right cell alone. The address is cut in the middle, which leaves its beginning
 * and end readable.
 */
export default function TableRowSection() {
  return (
    <Example title="A receipt">
      <Container horizontalPaddingSize="md" verticalPaddingSize="sm">
        <Row label="Status">
          <TableRow.Badge text="Completed" tone="positive" />
        </Row>
        <Row label="Amount">
          <TableRow.PrimaryText>0.00260362 BTC</TableRow.PrimaryText>
          <TableRow.SecondaryText>$250.00</TableRow.SecondaryText>
        </Row>
        <TableRow onPress={() => undefined}>
          <TableRow.LeftCell icon={<InfoCircle size="xs" spacingTop={1} tone="neutral" />}>
            <TableRow.LeftLabel>Fee</TableRow.LeftLabel>
          </TableRow.LeftCell>
          <TableRow.RightCell>
            <TableRow.PrimaryText>$1.00</TableRow.PrimaryText>
          </TableRow.RightCell>
        </TableRow>
        <TableRow>
          <TableRow.LeftCell>
            <TableRow.LeftLabel>Address</TableRow.LeftLabel>
          </TableRow.LeftCell>
          <TableRow.RightCell
            iconStart={<Copy size="xs" tone="neutral" />}
            onPress={() => undefined}
          >
            <TableRow.PrimaryText ellipsizeMode="middle" tone="neutral">
              bc1qv0rlan5x8w2k7m3t9e4d6f0g2h8j5n7p3s9u4z
            </TableRow.PrimaryText>
          </TableRow.RightCell>
        </TableRow>
        <TableRow.Fact
          label="Reference"
          value="Savings for the summer holiday, second part of three"
        />
        <Row label="Network">
          <TableRow.PrimaryText skeleton />
        </Row>
        <Divider spacingVertical={2} />
        <Row label="Return">
          <TableRow.PrimaryText tone="positive">+$7,231.13</TableRow.PrimaryText>
        </Row>
      </Container>
    </Example>
  );
}
