export { Touchable, type TouchableProps } from './Touchable';
export { useStableTouchableCallbacks } from './useStableTouchableCallbacks';
