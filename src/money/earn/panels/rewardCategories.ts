/*
 * Names the reward categories and adds up their amounts in decimal, so 0.1 and 0.2 make 0.3.
 */
import type { RewardsByCategory } from '@frontend/earn-sdk';
import { Decimal } from 'decimal.js';

export const REWARD_CATEGORIES = ['hybrid', 'bonded', 'flex'] as const;

export const sumCategories = ({ hybrid, bonded, flex }: RewardsByCategory): number =>
  Decimal.sum(hybrid, bonded, flex).toNumber();
