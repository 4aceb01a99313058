export * as error from './error';
export { useDustSweeper, useDustSweeperV2 } from './useDustSweeper';
