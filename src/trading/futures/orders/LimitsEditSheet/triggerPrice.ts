import { Decimal } from 'decimal.js';

/** Where a move in the position's favour leads, or against it where it is below zero. */
export const getTriggerPrice = (price: number, move: number, side: 'buy' | 'sell'): number =>
  new Decimal(price).mul(new Decimal(side === 'buy' ? move : -move).div(100).plus(1)).toNumber();

/** The way back: how far a price is from here. */
export const getMove = (price: number, triggerPrice: number, side: 'buy' | 'sell'): number =>
  new Decimal(triggerPrice)
    .div(price)
    .minus(1)
    .mul(side === 'buy' ? 100 : -100)
    // Fewer would lead back to another price.
    .toDecimalPlaces(10)
    .toNumber();
