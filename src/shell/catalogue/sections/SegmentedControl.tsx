/*
 * Shows the segmented control with text or icon items, in several sizes and widths, and disabled.
 * Each example goes through one small wrapper that holds the selection, so the section itself has
 * no state and the controls don't affect each other.
 */
import { CandleChart, LineChart } from '@frontend/design-system-icons';
import {
  SegmentedControl,
  type SegmentedControlProps,
} from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { Example } from '../Example';

/**
 * The label doubles as the id, so '1W' as a starting value selects the item labelled 1W.
 */
const intervals = ['1D', '1W', '1M', '3M', '1Y', 'All'].map((label) => ({ id: label, label }));
const orders = [
  { id: 'market', label: 'Market' },
  { id: 'limit', label: 'Limit' },
  { id: 'stop', label: 'Stop' },
];
const charts = [
  { id: 'line', label: '', accessibilityLabel: 'Line chart', icon: LineChart },
  { id: 'candles', label: '', accessibilityLabel: 'Candles', icon: CandleChart },
];

/**
 * The given value is only the first selection; after that the state decides. It comes after the
 * spread props, so they can't override it.
 */
function Control({ value: firstValue, ...props }: Omit<SegmentedControlProps, 'onChange'>) {
  const [value, setValue] = useState(firstValue);
  return <SegmentedControl {...props} value={value} onChange={setValue} />;
}

const sizes = ['sm', 'md', 'lg'] as const;

export default function SegmentedControlSection() {
  return (
    <>
      <Example title="Intervals of a chart">
        <Control accessibilityLabel="Interval" items={intervals} value="1W" />
      </Example>
      <Example title="On a common ground">
        {sizes.map((size) => (
          <Control key={size} emphasis="high" items={orders} size={size} value="market" />
        ))}
      </Example>
      <Example title="As wide as its content">
        <Control emphasis="high" itemSizing="content" items={charts} value="line" />
        <Control itemSizing="content" items={orders} size="md" value="limit" />
      </Example>
      <Example title="Disabled">
        <Control disabled emphasis="high" items={orders} value="stop" />
      </Example>
    </>
  );
}
