import { type DirectFundingDepositRequest, selectResult } from '@frontend/zweb-internal-handlers';
import { directFundingCreateDepositRequest } from '../../../operations';
import { requestOptions } from '../../../requestOptions';

/** Has the method's provider collect the amount. */
export const createDeposit = async (payload: DirectFundingDepositRequest) =>
  selectResult(await directFundingCreateDepositRequest({ payload, options: requestOptions }));
