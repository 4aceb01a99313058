export { sandboxOverridesLoaded } from './sandboxOverrides';
