export { OrvaxActionExecutor } from '../tools/actionExecutor';
export { createToolRegistry } from '../tools/registry';
export { createOrvaxCommandDeliveryKey } from './commandDeliveries';
export { createOrvaxChatRuntime } from './OrvaxChatRuntimeImpl';
export { createEmptyOrvaxRuntimeSnapshot } from './snapshot';
