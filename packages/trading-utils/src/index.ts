export * as earlySymbols from './earlySymbols';
export * from './futures/derivativesWallets';
export * from './futures/fcmFutures';
export * from './futures/fcmFuturesPerps';
export * from './futures/maturity';
export * from './symbols/ledgerEntries';
export * from './symbols/spotSymbols';
export * from './symbols/symbolWrapper';
export * from './symbols/tokenizedEquities';
