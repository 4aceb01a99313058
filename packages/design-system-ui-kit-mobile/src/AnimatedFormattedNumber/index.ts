export {
  type AnimatedFormattedNumberProps,
  AnimatedFormattedNumberVDS,
} from './AnimatedFormattedNumber';
export { AnimatedTextUpdate, type AnimatedTextUpdateProps } from './AnimatedTextUpdate';
