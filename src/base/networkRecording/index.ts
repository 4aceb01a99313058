export { E2EAppReadyIndicator } from './E2EAppReadyIndicator';
export { MaestroWorkaround } from './MaestroWorkaround';
export { setupMaestroNetworkUtils, stopMaestroNetworkUtils } from './setup';
