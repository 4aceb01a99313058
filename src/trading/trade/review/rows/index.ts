export * from './amountRows';
export * from './FeeRow';
export * from './priceRows';
export * from './SimpleTableRow';
export * from './TimingRows';
