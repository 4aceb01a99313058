export * from './wallet/dexPrivy';
