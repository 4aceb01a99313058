/** For lists outside the futures' own screens, which are drawn without their code. */
export const reloadFuturesLists = () =>
  import('./loadFuturesInstruments').then((module) => module.loadFuturesLists());
