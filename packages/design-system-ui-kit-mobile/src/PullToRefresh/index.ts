export * from './PullToRefresh';
