import { TableRow } from '@frontend/design-system-ui-kit-mobile';

/** A row of an order's table. Without a value there is none. */
export const Fact = ({ label, value }: { label: string; value: string | undefined }) =>
  value === undefined ? null : (
    <TableRow>
      <TableRow.LeftCell>
        <TableRow.LeftLabel>{label}</TableRow.LeftLabel>
      </TableRow.LeftCell>
      <TableRow.RightCell>
        <TableRow.PrimaryText>{value}</TableRow.PrimaryText>
      </TableRow.RightCell>
    </TableRow>
  );
