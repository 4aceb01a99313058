export * from './AppBlockingScreenWithTransition';
