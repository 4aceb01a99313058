export {
  NotEnoughDepthOnBookError,
  parseNotEnoughDepthOnBookError,
} from '../../data/getPtlQuoteLimits';
export * from '../../tradeErrors';
