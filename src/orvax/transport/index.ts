export { OrvaxHttpError } from './errors';
export { OrvaxAgentTransport } from './OrvaxAgentTransport';
export type { AgentEvent, AgentMessage, AgentState, AgentTool } from './types';
