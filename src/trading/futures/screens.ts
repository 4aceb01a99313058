/*
 * Gathers the futures screens and sheets in one table, keyed by the names they are opened under.
 */
import { FuturesContractSelect } from './contracts/FuturesContractSelect';
import { FuturesMultiSlidesIntroScreen } from './ftue/FuturesMultiSlidesIntroScreen';
import { FuturesTermsSheet } from './ftue/FuturesTermsSheet';
import { FuturesHistoryScreen } from './history/FuturesHistoryScreen';
import { infoSheets } from './infoSheets/table';
import { FuturesPositionLimitsSheet } from './orders/LimitsEditSheet/FuturesPositionLimitsSheet';
import { LimitsEditSheet } from './orders/LimitsEditSheet/LimitsEditSheet';
import { FuturesPositionSheet } from './positionDetail/FuturesPositionSheet';

/**
 * The shorthand entries take their key from the component, so renaming one renames its screen. An
 * info sheet with an equal key would win, being spread last.
 */
export const screens = {
  FuturesContractSelect,
  FuturesHistory: FuturesHistoryScreen,
  FuturesLimitsEditSheet: LimitsEditSheet,
  FuturesMultiSlidesIntroScreen,
  FuturesPositionLimitsSheet,
  FuturesPositionSheet,
  FuturesTermsSheet,
  ...infoSheets,
};
