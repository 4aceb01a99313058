export * from './AnimatedSheet';
export * from './motion';
