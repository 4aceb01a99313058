/*
 * Pairs the flow's routes with their components; the main and secondary routes share one.
 */
import { OneFundingScreen } from '@frontend/funding-mobile';
import { OneFundingRouter } from './OneFundingRouter';

export const screens = {
  OneFunding: OneFundingRouter,
  OneFundingMain: OneFundingScreen,
  OneFundingSecondary: OneFundingScreen,
};
