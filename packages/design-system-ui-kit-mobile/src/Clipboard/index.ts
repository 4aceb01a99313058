export { copyText } from './copyText';
export * from './useCopyToClipboard';
