export * from './RootRouter';
