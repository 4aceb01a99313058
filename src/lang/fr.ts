/*
 * Gathers the French texts in one table; a feature's text wins over a package's.
 */
import amountInput from '@frontend/amount-input/lang/fr';
import kycFlowsUi from '@frontend/kyc-flows-ui-mobile/lang/fr';
import { mergeTables } from './mergeTables';

const features = require.context('..', true, /\w\/lang\/fr\.ts$/);

export default mergeTables(features, amountInput, kycFlowsUi);
