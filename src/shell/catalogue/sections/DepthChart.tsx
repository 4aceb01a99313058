/*
 * Draws order depth from generated levels: both sides, a thin sell side in another locale, and no
 * levels. Touching the first chart puts its reported value in state, which the text below it
 * shows.
 */
import {
  DepthChart,
  type DepthLevel,
  type DepthValue,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { Example } from '../Example';

/**
 * A negative step walks prices down from the best one, so bids run from 96010 to 95620 and asks
 * from 96030 to 96420. The even power keeps amounts between 0.05 and 1.05.
 */
const side = (best: number, step: number, count: number): DepthLevel[] =>
  Array.from({ length: count }, (_, index) => ({
    price: String(best + index * step),
    amount: (0.05 + Math.sin(index * index + best) ** 6).toFixed(2),
  }));

const bids = side(96_010, -10, 40);
const asks = side(96_030, 10, 40);
const style = { height: 180 };

export default function DepthChartSection() {
  const [value, setValue] = useState<DepthValue>();
  return (
    <>
      <Example title="Both sides">
        <DepthChart {...{ bids, asks, style }} midPrice="96020" onValueChange={setValue} />
        <Text type="body3" tone="neutral" testID="depthValue">
          {value ? `${value.side} at ${value.price}` : 'Touch the chart'}
        </Text>
      </Example>
      <Example title="Few sellers, in German">
        <DepthChart
          {...{ bids, style }}
          asks={side(96_055, 45, 3)}
          midPrice="96032.5"
          locale="de-DE"
        />
      </Example>
      <Example title="Nothing">
        <DepthChart bids={[]} asks={[]} midPrice="96020" style={style} />
      </Example>
    </>
  );
}
