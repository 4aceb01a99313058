export enum OrderDirection {
  buy = 'buy',
  sell = 'sell',
}

export enum EquitiesOrderType {
  market = 'market',
  limit = 'limit',
  stopLoss = 'stop-loss',
  stopLossLimit = 'stop-loss-limit',
  trailingStop = 'trailing-stop',
}

/** Whether a share can be traded in fractions. */
export enum Precision {
  Fractional = 'Fractional',
  NonFractional = 'NonFractional',
}
