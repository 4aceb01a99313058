export * from './articles';
export * from './buttons';
export * from './getTipCardName';
export * from './TipCard';
export * from './tipCards';
