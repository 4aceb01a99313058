/*
 * Draws the rows of a list of holdings, with icon, name and worth, and a line between neighbours.
 * The list tells its last row to leave that line out. A row's second line joins the share and the
 * performance, and is absent when neither is known.
 */
import { Divider, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { TradeAssetIcon } from '../../../../markets/markets';
import type { PortfolioHoldingsArtifact } from '../../projection/types';
import { useNumberMarks } from '../numberMarks';
import { formatPercentLabel, joinLabels } from './labels';

export type Holding = PortfolioHoldingsArtifact['holdings'][number];

/** One of a list's rows; the last has no line below it. */
export function HoldingsRow({ holding, isLast }: { holding: Holding; isLast: boolean }) {
  // Apart from the asset, these labels are optional, and the row closes up around a missing one.
  const { asset, allocationPercent, performanceLabel, valueLabel } = holding;
  const marks = useNumberMarks();
  // The share is tested against undefined and not for truth, so a share of 0 still reads '0%'.
  // With English marks, 12.5 and '+3%' become '12.5% / +3%'.
  const subline = joinLabels([
    allocationPercent === undefined ? undefined : formatPercentLabel(allocationPercent, marks),
    performanceLabel,
  ]);
  return (
    <>
      <Layout accessible align="center" gap={4} horizontal spacingVertical={4}>
        <TradeAssetIcon asset={asset} assetClass="currency" size="md" />
        <Layout flex>
          <Text numberOfLines={1} type="label2">
            {asset}
          </Text>
          {subline && (
            <Text tone="neutral" type="body3">
              {subline}
            </Text>
          )}
        </Layout>
        {valueLabel && (
          <Text flexShrink={1} textAlign="right" type="label2">
            {valueLabel}
          </Text>
        )}
      </Layout>
      {!isLast && <Divider />}
    </>
  );
}

/** Two holdings of one asset, such as a coin and what earns of it, are told apart by their worth. */
export const HoldingsRows = ({ holdings }: { holdings: readonly Holding[] }) =>
  holdings.map((holding, index) => (
    <HoldingsRow
      key={`${holding.asset}-${holding.valueLabel ?? holding.performanceLabel ?? index}`}
      holding={holding}
      isLast={index === holdings.length - 1}
    />
  ));
