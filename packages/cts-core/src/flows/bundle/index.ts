export * as error from '../../tradeErrors';
export * as bundleInstantOrderExecution from './bundleInstantOrderExecution';
export * as getBundleQuoteBounds from './getBundleQuoteBounds';
export * as getProspectiveBundleQuote from './getProspectiveBundleQuote';
