export * from './CopyButton';
export * from './DepositNotices';
export { depositTexts } from './texts';
export * from './useDepositFrame';
