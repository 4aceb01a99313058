import { Layout, ListItem, useLabelTone } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedPercent } from '@frontend/formatting-core';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { PriceTrendArrow } from '../prices/PriceTrendArrow';
import { changeTrend } from '../prices/trend';
import { useArePricesLive } from '../prices/useLiveFigure';

export interface RowFiguresProps {
  /** A price or a value, formatted. */
  figure: string;
  /** Of the last 24 hours, as a fraction. */
  change: number | undefined;
  skeleton?: boolean;
  testID?: string;
  /** The price's line. It gives way to a long figure, such as one in pesos. */
  line?: ReactNode;
}

const LONGEST_BESIDE_LINE = 13;

/** Wide enough for most figures, so that the lines beside them stand in one column. */
const COLUMN = { minWidth: 88, alignItems: 'flex-end' } as const;

/** Its arrow shows the direction, and a sign tells it to screen readers. What may be out of date has no colour. */
export function RowChange({ change, skeleton }: Pick<RowFiguresProps, 'change' | 'skeleton'>) {
  const trend = changeTrend(change);
  const tone = useLabelTone(useArePricesLive() ? trend : 'dimmed');
  const percent = useFormattedPercent(change, { sign: 'never', decimals: 'long' });
  const spoken = useFormattedPercent(change, { sign: 'exceptZero', decimals: 'long' });
  if (skeleton) return <ListItem.SecondaryLabel skeleton skeletonWidth={60} />;
  if (change === undefined) return null;
  return (
    <Layout accessible align="center" aria-label={spoken} gap={1} horizontal role="img">
      <PriceTrendArrow disabled={tone === 'dimmed'} tone={trend} />
      <ListItem.SecondaryLabel tone={tone}>{percent}</ListItem.SecondaryLabel>
    </Layout>
  );
}

/** The right side of an asset's row. */
export function RowFigures({ figure, change, skeleton, testID, line }: RowFiguresProps) {
  const figures = (
    <ListItem.Right>
      <ListItem.RightPrimaryLabel skeleton={skeleton} testID={testID}>
        {figure}
      </ListItem.RightPrimaryLabel>
      <RowChange change={change} skeleton={skeleton} />
    </ListItem.Right>
  );
  if (!line || figure.length > LONGEST_BESIDE_LINE) return figures;
  return (
    <>
      {line}
      <View style={COLUMN}>{figures}</View>
    </>
  );
}
