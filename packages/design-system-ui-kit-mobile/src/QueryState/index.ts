export * from './combineQueries';
export * from './ErrorBoundary';
export * from './QueryState';
export * from './StateMessage';
