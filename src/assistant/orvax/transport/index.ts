export { OrvaxCommandClientError, OrvaxUnsupportedCommandError } from './commandErrors';
export { OrvaxHttpError } from './errors';
export { OrvaxAgentTransport } from './OrvaxAgentTransport';
export { OrvaxReconnectManager } from './OrvaxReconnectManager';
