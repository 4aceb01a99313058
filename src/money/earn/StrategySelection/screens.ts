/*
 * Gathers the strategy selection screens under their route names.
 */
import { EarnStrategySelectionScreen } from './EarnStrategySelectionScreen';
import { HybridStrategyInfoSheet } from './HybridStrategyInfoSheet';

export const screens = { EarnStrategySelectionScreen, HybridStrategyInfoSheet };
