/** @jest-environment node */
import { buildSlippageData, calculateWeightedPrice, getOrderBookValues } from '..';

const book = {
  asks: [
    { price: 100, volume: 1 },
    { price: 101, volume: 1 },
  ],
  bids: [{ price: 99, volume: 2 }],
};

test.each([
  ['buy', 1.5, 150.5 / 1.5, false],
  ['buy', 2, 100.5, false],
  ['buy', 3, 100.5, true],
  ['buy', 0, 100, false],
  ['sell', 1, 99, false],
  ['sell', 2.5, 99, true],
] as const)('to %s %s fills at %s', (direction, volume, price, isExceeding) => {
  const values = getOrderBookValues({ direction, volume }, book);
  expect(values.marketWeightedPrice).toBeCloseTo(price, 10);
  expect(values).toMatchObject({
    bestAskPrice: 100,
    bestBidPrice: 99,
    isExceedingBookDepth: isExceeding,
  });
});

test('an order takes the level at its end price, and none beyond it', () => {
  const order = { direction: 'buy', volume: 2 } as const;
  expect(calculateWeightedPrice(book, { ...order, endPrice: 101 })).toBe(100.5);
  expect(calculateWeightedPrice(book, { ...order, endPrice: 100 })).toBe(100);
  expect(calculateWeightedPrice(book, { ...order, endPrice: 99 })).toBeUndefined();
  expect(calculateWeightedPrice(book, { direction: 'sell', volume: 1, endPrice: 100 })).toBe(
    undefined,
  );
});

test.each([undefined, 0, 1])('an empty side is too shallow for a volume of %s', (volume) => {
  const emptySide = { ...book, asks: [] };
  expect(getOrderBookValues({ direction: 'buy', volume }, emptySide)).toEqual({
    bestAskPrice: undefined,
    bestBidPrice: 99,
    marketWeightedPrice: undefined,
    isExceedingBookDepth: true,
  });
  expect(buildSlippageData({ direction: 'buy', volume }, emptySide).isHighSlippage).toBe(false);
});

test('slippage is high above three percent of the best price', () => {
  const buildData = (secondPrice: number) =>
    buildSlippageData(
      { direction: 'buy', volume: 2 },
      {
        bids: [],
        asks: [
          { price: 100, volume: 1 },
          { price: secondPrice, volume: 1 },
        ],
      },
    );
  expect(buildData(106)).toEqual({ slippage: 3, isHighSlippage: false });
  expect(buildData(107).isHighSlippage).toBe(true);
});
