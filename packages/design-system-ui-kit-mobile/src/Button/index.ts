export { Button, type ButtonProps } from './Button';
export type { ButtonBackgroundProps } from './ButtonBackground';
export { ButtonGradient } from './ButtonGradient';
