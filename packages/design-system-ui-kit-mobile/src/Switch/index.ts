export { Switch, type SwitchProps } from './Switch';
export { type SwitchSize, useSwitchStyles } from './useSwitchStyles';
