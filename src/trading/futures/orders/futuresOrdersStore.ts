import { droplet$ } from '@frontend/app-core';
import type { PtlQuote } from '@frontend/cts-core';
import { onAccountChange } from '@frontend/monorepo-auth-native-legacy';
import type { FuturesInstrument } from '@frontend/monorepo-websocket-legacy';
import { DEFAULT_LEVERAGE } from '../../../markets/futures';
import type { FuturesOrderForm, FuturesOrderLimits } from './types';

export const DEFAULT_FORM: FuturesOrderForm = {
  flowType: 'trade',
  orderType: 'market',
  side: 'buy',
  initialMargin: '0',
  leverage: DEFAULT_LEVERAGE,
  paymentMethod: null,
};

export interface FuturesOrdersState {
  activeForm: FuturesOrderForm;
  activeInstrument: FuturesInstrument | null;
  /** What the margin costs. For an asset that is typed in dollars it runs from them to the asset. */
  conversionQuote: PtlQuote | null;
  conversionQuoteLoading: boolean;
  limits: FuturesOrderLimits;
  instantMethodExperiment: { enabled: boolean; variant: string | null };
  loading: { submittingOrder: boolean };
  errors: { orderSubmission: string | null; instantValidation: string | null };
}

export const EMPTY_ORDER: FuturesOrdersState = {
  activeForm: DEFAULT_FORM,
  activeInstrument: null,
  conversionQuote: null,
  conversionQuoteLoading: false,
  limits: {
    stopLoss: null,
    wishedStopLoss: null,
    takeProfit: null,
    stopLossPrice: null,
    takeProfitPrice: null,
    highTarget: null,
    lowTarget: null,
  },
  instantMethodExperiment: { enabled: false, variant: null },
  loading: { submittingOrder: false },
  errors: { orderSubmission: null, instantValidation: null },
};

/** The order being drafted: one for the app, since its screens and sheets share it. */
export const futuresOrdersStore$ = droplet$<FuturesOrdersState>(EMPTY_ORDER);

onAccountChange(() => futuresOrdersStore$.set(EMPTY_ORDER));
