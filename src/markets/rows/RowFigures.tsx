import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedPercent } from '@frontend/formatting-core';
import { changeTrend } from '../prices/trend';
import { useArePricesLive } from '../prices/useLiveFigure';

export interface RowFiguresProps {
  /** A price or a value, formatted. */
  figure: string;
  /** Of the last 24 hours, as a fraction. */
  change: number | undefined;
  skeleton?: boolean;
  testID?: string;
}

/** A change that may be out of date has no colour. */
export function RowChange({ change, skeleton }: Pick<RowFiguresProps, 'change' | 'skeleton'>) {
  const isUpToDate = useArePricesLive();
  const percent = useFormattedPercent(change, { sign: 'exceptZero', decimals: 'long' });
  if (!skeleton && change === undefined) return null;
  return (
    <ListItem.SecondaryLabel
      skeleton={skeleton}
      skeletonWidth={56}
      tone={isUpToDate ? changeTrend(change) : 'dimmed'}
    >
      {percent}
    </ListItem.SecondaryLabel>
  );
}

/** The right side of an asset's row. */
export const RowFigures = ({ figure, change, skeleton, testID }: RowFiguresProps) => (
  <ListItem.Right>
    <ListItem.RightPrimaryLabel skeleton={skeleton} testID={testID}>
      {figure}
    </ListItem.RightPrimaryLabel>
    <RowChange change={change} skeleton={skeleton} />
  </ListItem.Right>
);
