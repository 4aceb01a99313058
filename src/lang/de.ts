/*
 * Gathers the German texts of the features and of two packages into one table.
 */
import amountInput from '@frontend/amount-input/lang/de';
import kycFlowsUi from '@frontend/kyc-flows-ui-mobile/lang/de';
import { mergeTables } from './mergeTables';

/**
 * The letter before "/lang" keeps this file out of its own search: "./markets/lang/de.ts" matches,
 * "./lang/de.ts" doesn't.
 */
const features = require.context('..', true, /\w\/lang\/de\.ts$/);

export default mergeTables(features, amountInput, kycFlowsUi);
