/*
 * Chooses, by flow, the functions that list a deposit's bank details and its terms. A flow without
 * an entry, or no flow at all, gets the default pair, so a new flow needs an entry only where it
 * differs.
 */
import type { FundingFlowKey } from '../../core/constants';
import {
  getInfoItemsForEtanaConnectDepositBankInfo,
  getInfoItemsForFiatDepositBillPayBankInfo,
  getInfoItemsForStandardFiatDepositBankInfo,
} from '../../core/utils/infoItems/bankDetails';
import {
  getInfoItemsForFiatDepositBillPayDetailsInfo,
  getInfoItemsForStandardFiatDepositDetailsInfo,
} from './depositDetails';

/** How a flow shows where to send a deposit, and on what terms. */
interface FlowBuilder {
  /**
   * Left out for a flow with no account to show. Callers must use an optional call and accept
   * undefined.
   */
  getBankInfo?: typeof getInfoItemsForStandardFiatDepositBankInfo;
  getDetailsInfo: typeof getInfoItemsForStandardFiatDepositDetailsInfo;
}

export const defaultBuilder: FlowBuilder = {
  getBankInfo: getInfoItemsForStandardFiatDepositBankInfo,
  getDetailsInfo: getInfoItemsForStandardFiatDepositDetailsInfo,
};

/**
 * Both halves differ from the default; the details are the rows without a fee.
 */
export const billPayBuilder: FlowBuilder = {
  getBankInfo: getInfoItemsForFiatDepositBillPayBankInfo,
  getDetailsInfo: getInfoItemsForFiatDepositBillPayDetailsInfo,
};

/** An e-Transfer goes to no bank account. */
export const interacBuilder: FlowBuilder = {
  getDetailsInfo: getInfoItemsForStandardFiatDepositDetailsInfo,
};

/**
 * In an entry that changes one half, the default has to be spread first, or it would overwrite the
 * change.
 */
export const FLOW_BUILDERS: Partial<Record<FundingFlowKey, FlowBuilder>> = {
  InteracETransferDeposit: interacBuilder,
  BillPayApayloDeposit: billPayBuilder,
  EtanaConnectDeposit: {
    ...defaultBuilder,
    getBankInfo: getInfoItemsForEtanaConnectDepositBankInfo,
  },
};

export const getBuilders = (flowKey: FundingFlowKey | undefined): FlowBuilder =>
  (flowKey && FLOW_BUILDERS[flowKey]) ?? defaultBuilder;
