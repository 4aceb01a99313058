export * from './shareText';
