import type { PriceTargetViewParams } from './params';

export type TargetSource = 'drag' | 'keypad' | 'step';

/** Beside these, an event carries the properties of the screen that opened the editor. */
interface EditedPair {
  variant: PriceTargetViewParams['variant'];
  baseAsset: string;
  quoteAsset: string;
}

declare global {
  interface AnalyticsEvents {
    priceTargetEditorViewed: EditedPair;
    priceTargetConfirmed: EditedPair & { source: TargetSource | undefined };
  }
}
