/*
 * Ties the DustSweep route's name to its component.
 */
import { DustSweepScreen } from './DustSweepScreen';

export const screens = { DustSweep: DustSweepScreen };
