export { stopNetworkRecording as stopMaestroNetworkRecording } from './recording/startNetworkRecording';
export {
  isNetworkReplaying,
  stopNetworkReplaying as stopMaestroNetworkReplaying,
} from './replay/startNetworkReplaying';
export { setupMaestroNetworkUtils, stopMaestroNetworkUtils } from './setup';
export {
  defaultGetRequestKey,
  getRequestIdPrefix,
  getRequestKeyWithBodyMatch,
} from './utils/requestKeys';
