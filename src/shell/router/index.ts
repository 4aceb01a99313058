export { getStateFromPath } from './addresses';
export { RootRouter } from './RootRouter';
