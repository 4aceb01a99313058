/*
 * Gathers the Spanish texts in one table; a feature's text wins over a package's.
 */
import amountInput from '@frontend/amount-input/lang/es';
import kycFlowsUi from '@frontend/kyc-flows-ui-mobile/lang/es';
import { mergeTables } from './mergeTables';

const features = require.context('..', true, /\w\/lang\/es\.ts$/);

export default mergeTables(features, amountInput, kycFlowsUi);
