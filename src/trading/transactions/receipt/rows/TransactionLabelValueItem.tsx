/*
 * Lays out one label and value of a receipt as a table row, with optional icons, a second line and
 * separate presses for the whole row and for its right cell.
 */
import { Copy, InfoCircle, Maximize } from '@frontend/design-system-icons';
import { Layout, TableRow, type TextProps } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { DashedText } from './DashedText';

export interface TransactionLabelValueItemProps {
  label: string;
  value: string;
  /**
   * Stands below the value; an empty string counts as none.
   */
  valueSecondary?: string;
  /**
   * Takes the place of the icon that `copiable` or `maximize` would give.
   */
  rightIconStart?: ReactNode;
  onPress?: () => void;
  onPressRight?: () => void;
  infoIcon?: boolean;
  /**
   * Like `maximize`, only chooses an icon. The copying itself must come from `onPress` or
   * `onPressRight`.
   */
  copiable?: boolean;
  maximize?: boolean;
  tone?: TextProps['tone'];
  rightEllipsizeMode?: TextProps['ellipsizeMode'];
  /**
   * Draws the value with DashedText in place of the table's own text, keeping tone and ellipsis.
   */
  showDottedUnderline?: boolean;
}

export function TransactionLabelValueItem({
  label,
  value,
  valueSecondary,
  rightIconStart,
  onPress,
  onPressRight,
  infoIcon,
  copiable,
  maximize,
  tone = 'primary',
  rightEllipsizeMode: ellipsizeMode,
  showDottedUnderline = false,
}: TransactionLabelValueItemProps) {
  // Copy wins if both flags are set; with neither there is no icon.
  const Icon = (copiable && Copy) || (maximize && Maximize);
  return (
    <TableRow onPress={onPress}>
      <TableRow.LeftCell>
        <Layout align="center" gap={2} horizontal>
          {infoIcon && <InfoCircle size="xs" tone="neutral" />}
          <TableRow.LeftLabel>{label}</TableRow.LeftLabel>
        </Layout>
      </TableRow.LeftCell>
      <TableRow.RightCell
        iconStart={rightIconStart ?? (Icon && <Icon size="xs" tone="neutral" />)}
        onPress={onPressRight}
      >
        {showDottedUnderline ? (
          <DashedText ellipsizeMode={ellipsizeMode} numberOfLines={1} tone={tone} type="label1">
            {value}
          </DashedText>
        ) : (
          <TableRow.PrimaryText ellipsizeMode={ellipsizeMode} tone={tone}>
            {value}
          </TableRow.PrimaryText>
        )}
        {valueSecondary ? <TableRow.SecondaryText>{valueSecondary}</TableRow.SecondaryText> : null}
      </TableRow.RightCell>
    </TableRow>
  );
}
