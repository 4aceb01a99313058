import { BetaTestingBottomSheet } from './settings/BetaTestingBottomSheet';

export const screens = { BetaTestingBottomSheet };
