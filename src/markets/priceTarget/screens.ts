/*
 * Gathers the price target screen into one object, under its own name.
 */
import { PriceTargetView } from './PriceTargetView';

export const screens = { PriceTargetView };
