export * from './useCopyToClipboard';
